#pragma once
#include <utility>

#include "base/reactive/Create.h"
#include "base/reactive/Scheduler.h"

namespace varnholt {

// Streams that wait, in game time or frames. The scheduler must outlive them.

// Tells 0 after the first delay, then 1, 2, … after each period. Without a period it completes after the
// first.
Observable<std::int64_t> Interval(Scheduler& scheduler, std::int64_t first, std::int64_t period);
inline Observable<std::int64_t> Timer(Scheduler& scheduler, std::int64_t milliseconds) {
  return Interval(scheduler, milliseconds, 0);
}

template <class T>
struct LateOrigin final : Origin<T> {
  using Wait = Fn<Disposable(IDisposer&, Fn<void()>)>;
  LateOrigin(Observable<T> up, Wait wait, bool onlyLast)
      : up(std::move(up)), wait(std::move(wait)), onlyLast(onlyLast) {}
  struct Under : Hub<T> {
    Under(Hears<T>& down, LateOrigin* of) : Hub<T>(down), of(of) {}
    void OnEnd() override {
      latest = {};
      Hub<T>::OnEnd();
    }
    void Take(Pass<T> v) {
      if (of->onlyLast && latest && !latest->Ended()) {
        std::exchange(latest, {})->Dispose();
        --this->alive;
      }
      ++this->alive;  // what is on its way arrives, also after the source's end
      latest = of->wait(this->life, [self = Ref<Under>(this), value = T(v)] {
        Core<T>::Call(*self->down, value);
        self->Gone();
      });
    }
    Ref<LateOrigin> of;
    Disposable latest;
  };
  void Attach(Hears<T>& down) override {
    Feed(*Ref<Under>(new Under(down, this)), up, [](Under& under, Pass<T> v) { under.Take(v); });
  }
  Observable<T> up;
  Wait wait;
  bool onlyLast;
};

// Every value so much game time later.
template <class S>
auto Delay(Scheduler& scheduler, const S& source, std::int64_t milliseconds) {
  using T = typename S::Element;
  const auto wait = [&scheduler, milliseconds](IDisposer& life, Fn<void()> f) {
    return scheduler.After(life, milliseconds, std::move(f));
  };
  return Observable<T>(new LateOrigin<T>(source, wait, false));
}
// Every value so many frames later.
template <class S>
auto DelayFrames(Scheduler& scheduler, const S& source, int frames) {
  using T = typename S::Element;
  const auto wait = [&scheduler, frames](IDisposer& life, Fn<void()> f) {
    return scheduler.AfterFrames(life, frames, std::move(f));
  };
  return Observable<T>(new LateOrigin<T>(source, wait, false));
}
// Of a burst only the last value, a frame later.
template <class S>
auto ThrottleFrame(Scheduler& scheduler, const S& source) {
  using T = typename S::Element;
  const auto wait = [&scheduler](IDisposer& life, Fn<void()> f) {
    return scheduler.NextFrame(life, std::move(f));
  };
  return Observable<T>(new LateOrigin<T>(source, wait, true));
}

}  // namespace varnholt
