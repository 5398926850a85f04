#pragma once
#include <optional>
#include <vector>

#include "base/reactive/Observable.h"

namespace varnholt {

// Several sources feed one listener.
template <class Out>
struct Hub : Ending {
  explicit Hub(Hears<Out>& down) : down(&down) {}
  void OnEnd() override {
    auto all = std::move(parts);
    for (auto& p : all) p->Dispose();
    down->Dispose();
  }
  void Gone() {
    if (--alive == 0) Dispose();
  }
  Ref<Hears<Out>> down;
  std::vector<Ref<Listener>> parts;
  int alive = 0;
};
template <class In, class H, class Step>
struct Part final : Hears<In> {
  Part(H& hub, Step s) : hub(&hub), step(std::move(s)) {}
  void OnNext(Pass<In> v) override { step(*hub, v); }
  void OnEnd() override {
    Listener::OnEnd();
    hub->Gone();
  }
  Ref<H> hub;
  Step step;
};
template <class In, class H, class Step>
[[gnu::noinline]] void Feed(H& hub, const Observable<In>& up, Step step) {
  if (hub.Ended()) return;
  Ref<Part<In, H, Step>> part(new Part<In, H, Step>(hub, std::move(step)));
  hub.parts.push_back(Ref<Listener>(part.get()));
  up.Attach(*part);
}
template <class A, class B, class Out>
struct CombineOrigin final : Origin<Out> {
  using F = Fn<Out(const A&, const B&)>;
  CombineOrigin(Observable<A> a, Observable<B> b, F f) : a(std::move(a)), b(std::move(b)), f(std::move(f)) {}
  struct Both : Hub<Out> {
    Both(Hears<Out>& d, CombineOrigin* of) : Hub<Out>(d), of(of) {}
    void Tell() {
      if (a && b) this->down->OnNext(of->f(*a, *b));
    }
    std::optional<A> a;
    std::optional<B> b;
    Ref<CombineOrigin> of;
  };
  void Attach(Hears<Out>& down) override {
    Ref<Both> hub(new Both(down, this));
    hub->alive = 2;
    down.EndsWith(*hub);
    Feed(*hub, a, [](Both& h, Pass<A> v) {
      h.a = v;
      h.Tell();
    });
    Feed(*hub, b, [](Both& h, Pass<B> v) {
      h.b = v;
      h.Tell();
    });
  }
  Observable<A> a;
  Observable<B> b;
  F f;
};
template <class SA, class SB, class F>
auto CombineLatest(const SA& a, const SB& b, F f) {
  using A = typename SA::Element;
  using B = typename SB::Element;
  using Out = std::decay_t<std::invoke_result_t<F&, const A&, const B&>>;
  return Observable<Out>(new CombineOrigin<A, B, Out>(a, b, std::move(f)));
}

}  // namespace varnholt
