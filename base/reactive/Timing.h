#pragma once
#include <memory>

#include "base/reactive/Disposer.h"
#include "base/reactive/Observable.h"
#include "base/reactive/Scheduler.h"

namespace varnholt {

// Streams that wait. The scheduler must outlive them.

template <class T, class Act>
struct TimedOrigin final : Origin<T> {
  TimedOrigin(Observable<T> up, Act act) : up(std::move(up)), act(std::move(act)) {}
  void Attach(Hears<T>& down) override {
    auto timers = std::make_shared<Disposer>();
    Connect(down, up, [timers, act = act](Pass<T> v, Hears<T>& to) mutable { act(*timers, v, to); });
  }
  Observable<T> up;
  Act act;
};
template <class T, class Act>
Observable<T> Timed(const Observable<T>& up, Act act) {
  return Observable<T>(new TimedOrigin<T, Act>(up, std::move(act)));
}

// Every value so much game time later.
template <class T>
Observable<T> Delay(Scheduler& scheduler, const Observable<T>& source, std::int64_t milliseconds) {
  return Timed(source, [&scheduler, milliseconds](Disposer& life, Pass<T> v, Hears<T>& down) {
    scheduler.After(life, milliseconds, [v = T(v), to = Ref<Hears<T>>(&down)] {
      if (!to->Ended()) to->OnNext(v);
    });
  });
}
// Every value so many frames later.
template <class T>
Observable<T> DelayFrames(Scheduler& scheduler, const Observable<T>& source, int frames) {
  return Timed(source, [&scheduler, frames](Disposer& life, Pass<T> v, Hears<T>& down) {
    scheduler.AfterFrames(life, frames, [v = T(v), to = Ref<Hears<T>>(&down)] {
      if (!to->Ended()) to->OnNext(v);
    });
  });
}
// Of a burst only the last value, a frame later.
template <class T>
Observable<T> ThrottleFrame(Scheduler& scheduler, const Observable<T>& source) {
  return Timed(source, [&scheduler, last = Disposable()](Disposer& life, Pass<T> v, Hears<T>& down) mutable {
    if (last) last->Dispose();
    last = scheduler.NextFrame(life, [v = T(v), to = Ref<Hears<T>>(&down)] {
      if (!to->Ended()) to->OnNext(v);
    });
  });
}
// After a value all others are dropped for so long.
template <class T>
Observable<T> ThrottleFirst(Scheduler& scheduler, const Observable<T>& source, std::int64_t milliseconds) {
  return Timed(source, [&scheduler, milliseconds, closed = std::make_shared<bool>(false)](
                           Disposer& life, Pass<T> v, Hears<T>& down) {
    if (*closed) return;
    *closed = true;
    scheduler.After(life, milliseconds, [closed] { *closed = false; });
    down.OnNext(v);
  });
}

}  // namespace varnholt
