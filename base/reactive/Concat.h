/*
 * Runs streams one after another. Both hubs define their own Gone(), in which the end of one
 * stream leads to feeding the next, and call the base Gone() when nothing is to follow. Concat
 * walks through a fixed list, while ContinueWith asks a function for its second stream.
 */
#pragma once
#include <optional>
#include <vector>

#include "base/reactive/Hub.h"

namespace varnholt {

// One stream after the other: each is subscribed to when the one before it has completed.
template <class T>
struct ConcatOrigin final : Origin<T> {
  explicit ConcatOrigin(std::vector<Observable<T>> sources) : sources(std::move(sources)) {}
  struct Row : Hub<T> {
    Row(Hears<T>& down, ConcatOrigin* of) : Hub<T>(down), of(of) {}
    // Starts the row as well as moving it on. With two sources, the call from Attach() feeds the
    // first, the next call feeds the second, and the third finds next at 2 and completes.
    void Gone() {
      if (this->Ended()) return;
      this->parts.clear();
      if (next == of->sources.size()) {
        Hub<T>::Gone();
      } else {
        // next is raised before Feed() runs, so a source that completes at once leads on to its
        // successor and not to itself.
        Feed(*this, of->sources[next++], [](Row& row, Pass<T> v) { row.Tell(v); });
      }
    }
    Ref<ConcatOrigin> of;
    std::size_t next = 0;
  };
  void Attach(Hears<T>& down) override { Ref<Row>(new Row(down, this))->Gone(); }
  std::vector<Observable<T>> sources;
};
template <class S, class... More>
auto Concat(const S& first, const More&... more) {
  using T = typename S::Element;
  return Observable<T>(new ConcatOrigin<T>({Observable<T>(first), Observable<T>(more)...}));
}

// When the source has completed, its last value chooses what comes next. Without a value nothing does.
template <class In, class Out>
struct ContinueOrigin final : Origin<Out> {
  ContinueOrigin(Observable<In> up, Fn<Observable<Out>(Pass<In>)> f) : up(std::move(up)), f(std::move(f)) {}
  struct Step : Hub<Out> {
    Step(Hears<Out>& down, ContinueOrigin* of) : Hub<Out>(down), of(of) {}
    void Gone() {
      if (this->Ended() || !last) {
        Hub<Out>::Gone();
      } else {
        // Taking the value out leaves last empty, so the end of the chosen stream takes the branch
        // above.
        const In value = *std::exchange(last, {});
        Feed(*this, this->Choose(of->f, value), [](Step& step, Pass<Out> v) { step.Tell(v); });
      }
    }
    Ref<ContinueOrigin> of;
    std::optional<In> last;
  };
  void Attach(Hears<Out>& down) override {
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
