/*
 * Joins several streams into one, either a fixed set or streams that a function makes from the
 * values of another. Each subscription gets a hub of its own, and Feed hooks every source to it.
 * The hub counts in alive what may still speak and completes the listener when that reaches zero;
 * an error of one source goes straight to the listener.
 */
#pragma once
#include <vector>

#include "base/reactive/Hub.h"

namespace varnholt {

template <class T>
struct MergeOrigin final : Origin<T> {
  explicit MergeOrigin(std::vector<Observable<T>> sources) : sources(std::move(sources)) {}
  void Attach(Hears<T>& down) override {
    Ref<Hub<T>> hub(new Hub<T>(down));
    // Counted before the first Feed, since a source may complete while it is being attached. With
    // two sources alive is 3; if both end at once it is 1, and the Gone below completes the
    // listener. An empty list completes at once in the same way.
    hub->alive += static_cast<int>(sources.size());
    for (auto& source : sources) Feed(*hub, source, [](Hub<T>& h, Pass<T> v) { h.Tell(v); });
    hub->Gone();
  }
  std::vector<Observable<T>> sources;
};

// Every value of every source, in the order they arrive.
template <class S, class... More>
auto Merge(const S& first, const More&... more) {
  using T = typename S::Element;
  return Observable<T>(new MergeOrigin<T>({Observable<T>(first), Observable<T>(more)...}));
}
template <class T>
Observable<T> Merge(std::vector<Observable<T>> sources) {
  return Observable<T>(new MergeOrigin<T>(std::move(sources)));
}
template <class... S>
Observable<Unit> MergeAsUnit(const S&... sources) {
  // As units, sources with different value types can be merged.
  return Merge(sources.AsUnit()...);
}

// Each value starts a stream of its own. Switch follows only the newest, SelectMany all of them.
template <class In, class Out, bool kOnlyNewest>
struct FlattenOrigin final : Origin<Out> {
  FlattenOrigin(Observable<In> up, Fn<Observable<Out>(Pass<In>)> f) : up(std::move(up)), f(std::move(f)) {}
  struct Inner : Hub<Out> {
    Inner(Hears<Out>& d, FlattenOrigin* of) : Hub<Out>(d), of(of) {}
    void OnEnd() override {
      newest = {};  // it refers back to this hub: neither would ever be freed
      Hub<Out>::OnEnd();
    }
    Ref<Listener> newest;
    int round = 0;
    // Keeps f alive for as long as the hub may call it.
    Ref<FlattenOrigin> of;
  };
  void Attach(Hears<Out>& down) override {
    Ref<Inner> hub(new Inner(down, this));
    // No Gone follows here: the 1 that alive starts with belongs to this source and goes when its
    // part ends.
    Feed(*hub, up, [](Inner& h, Pass<In> v) {
      Observable<Out> next = h.Choose(h.of->f, v);
      ++h.alive;
      if (kOnlyNewest && h.newest) std::exchange(h.newest, {})->Dispose();
      // Otherwise a long-lived source would pile up an ended part for each value.
      std::erase_if(h.parts, [](const Ref<Listener>& part) { return part->Ended(); });
      // Feed may call back into this lambda before it returns. Say round 1 is being fed and its
      // first value makes the source speak: round 2 runs to its end inside and becomes newest.
      // Round 1 was not in newest yet, so nobody could dispose it; the number silences it until it
      // ends itself below.
      const int mine = ++h.round;
      Ref<Listener> listener = Feed(h, next, [mine](Inner& inner, Pass<Out> value) {
        if (!kOnlyNewest || inner.round == mine) inner.Tell(value);
      });
      if (!kOnlyNewest || !listener || listener->Ended()) return;
      if (h.round == mine) {
        h.newest = listener;
      } else {  // its first value already made the source speak again
        listener->Dispose();
      }
    });
  }
  Observable<In> up;
  Fn<Observable<Out>(Pass<In>)> f;
};
template <class S, class F>
auto Switch(const S& source, F f) {
  using T = typename S::Element;
  using Out = typename std::invoke_result_t<F&, Pass<T>>::Element;
  return Observable<Out>(new FlattenOrigin<T, Out, true>(source, std::move(f)));
}
template <class S, class F>
auto SelectMany(const S& source, F f) {
  using T = typename S::Element;
  using Out = typename std::invoke_result_t<F&, Pass<T>>::Element;
  return Observable<Out>(new FlattenOrigin<T, Out, false>(source, std::move(f)));
}

}  // namespace varnholt
