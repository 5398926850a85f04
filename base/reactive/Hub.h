#pragma once
#include <vector>

#include "base/reactive/Disposer.h"
#include "base/reactive/Observable.h"

namespace varnholt {

// Several sources feed one listener, which ends when the last of them has.
template <class Out>
struct Hub : Ending {
  explicit Hub(Hears<Out>& down) : down(&down) { down.EndsWith(*this); }
  void OnEnd() override {
    auto all = std::move(parts);
    for (auto& p : all) p->Dispose();
    life.Dispose();
    down->Dispose();
  }
  void Gone() {
    if (--alive > 0 || this->Ended()) return;
    if (!down->Ended()) down->OnCompleted();
    this->Dispose();
  }
  // Chooses the next stream. One that can't be made is this stream's error.
  template <class F, class V>
  auto Choose(F& f, const V& value) -> decltype(f(value)) {
    try {
      return f(value);
    } catch (...) {
      down->OnError(std::current_exception());
      return {};
    }
  }
  void Tell(Pass<Out> value) {
    if (!down->Ended()) down->OnNext(value);
  }
  Ref<Hears<Out>> down;
  std::vector<Ref<Listener>> parts;
  Disposer life;  // of timers and whatever else works for the listener
  int alive = 1;  // sources still to be heard, and one for whoever is setting this up
};

template <class In, class H, class Step>
struct Part final : Hears<In> {
  Part(H& hub, Step s) : hub(&hub), step(std::move(s)) {}
  void OnNext(Pass<In> v) override { step(*hub, v); }
  void OnError(std::exception_ptr error) override { hub->down->OnError(error); }
  void OnEnd() override {
    Listener::OnEnd();
    hub->Gone();
  }
  Ref<H> hub;
  Step step;
};

template <class In, class H, class Step>
[[gnu::noinline]] Ref<Listener> Feed(H& hub, const Observable<In>& up, Step step) {
  if (hub.Ended()) return {};  // also after an error of an earlier source
  Ref<Part<In, H, Step>> part(new Part<In, H, Step>(hub, std::move(step)));
  Ref<Listener> listener(part.get());
  hub.parts.push_back(listener);
  up.Attach(*part);
  return listener;
}

}  // namespace varnholt
