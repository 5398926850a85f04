/*
 * Holds back a stream's values until it completes, then hands the last one to a function and
 * passes on the values of the stream this returns.
 */
#pragma once
#include <optional>

#include "base/reactive/Hub.h"

namespace varnholt {

// When the source has completed, its last value chooses what comes next. Without a value nothing does.
template <class In, class Out>
struct ContinueOrigin final : Origin<Out> {
  ContinueOrigin(Observable<In> up, Fn<Observable<Out>(Pass<In>)> f) : up(std::move(up)), f(std::move(f)) {}
  struct Step : Hub<Out> {
    Step(Hears<Out>& down, ContinueOrigin* of) : Hub<Out>(down), of(of) {}
    void Gone() {
      // If the subscription has already ended, the function isn't called.
      if (this->Ended() || !last) {
        Hub<Out>::Gone();
      } else {
        // For a source that tells 1, 2 and completes, f runs once, with 2. Emptying last marks the
        // choice as made, so the next Gone() finishes.
        const In value = *std::exchange(last, {});
        Feed(*this, this->Choose(of->f, value), [](Step& step, Pass<Out> v) { step.Tell(v); });
      }
    }
    Ref<ContinueOrigin> of;
    std::optional<In> last;
  };
  void Attach(Hears<Out>& down) override {
    // Each value overwrites the one before, and none goes down from here.
    Feed(*Ref<Step>(new Step(down, this)), up, [](Step& step, Pass<In> v) { step.last = v; });
  }
  Observable<In> up;
  Fn<Observable<Out>(Pass<In>)> f;
};
template <class S, class F>
auto ContinueWith(const S& source, F f) {
  using T = typename S::Element;
  using Out = typename std::invoke_result_t<F&, Pass<T>>::Element;
  return Observable<Out>(new ContinueOrigin<T, Out>(source, std::move(f)));
}

}  // namespace varnholt
