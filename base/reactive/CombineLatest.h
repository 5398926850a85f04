/*
 * Joins the newest values of several streams. An origin holds the sources, and Attach() makes a
 * separate hub with one empty slot per source for each subscriber. A value fills its slot, and a
 * result goes down only when no slot is empty; until then, newer values simply replace older ones.
 * The forms for two to four sources pass the slots to a function, while the list form copies them
 * into a vector.
 */
#pragma once
#include <functional>
#include <optional>
#include <tuple>
#include <vector>

#include "base/reactive/Hub.h"

namespace varnholt {

// The newest values of all sources, joined. Silent until each has spoken; then it speaks whenever one of them
// does.
//   CombineLatest(cash.Amount(), dock.Price(), [](double have, double price) { return have >= price; })
template <class Out, class... In>
struct CombineOrigin final : Origin<Out> {
  using F = Fn<Out(const In&...)>;
  CombineOrigin(F f, Observable<In>... sources) : f(std::move(f)), sources(std::move(sources)...) {}
  struct Latest : Hub<Out> {
    Latest(Hears<Out>& d, CombineOrigin* of) : Hub<Out>(d), of(of) {}
    void TellAll() {
      std::apply(
          [this](auto&... v) {
            // The test comes first because f gets the slots dereferenced. With 5 in the first slot
            // and the second empty nothing is told; when 3 arrives there, f(5, 3) goes down.
            if ((v && ...)) this->down->OnNext(of->f(*v...));
          },
          values);
    }
    std::tuple<std::optional<In>...> values;
    Ref<CombineOrigin> of;
  };
  void Attach(Hears<Out>& down) override {
    Ref<Latest> hub(new Latest(down, this));
    // All sources are counted before the first is fed, as one may complete while it is being
    // subscribed to. The Gone() at the end gives up the share that Attach() itself holds.
    hub->alive += sizeof...(In);
    FeedAll(*hub, std::index_sequence_for<In...>());
    hub->Gone();
  }
  template <std::size_t... I>
  void FeedAll(Latest& hub, std::index_sequence<I...>) {
    (Feed(hub, std::get<I>(sources),
          [](Latest& h, Pass<In> v) {
            // The index is fixed for each handler, so two sources of the same type still write to
            // different slots.
            std::get<I>(h.values) = v;
            h.TellAll();
          }),
     ...);
  }
  F f;
  std::tuple<Observable<In>...> sources;
};

template <class SA, class SB, class F>
auto CombineLatest(const SA& a, const SB& b, F f) {
  using A = typename SA::Element;
  using B = typename SB::Element;
  using Out = std::decay_t<std::invoke_result_t<F&, const A&, const B&>>;
  return Observable<Out>(new CombineOrigin<Out, A, B>(std::move(f), a, b));
}
template <class SA, class SB, class SC, class F>
auto CombineLatest(const SA& a, const SB& b, const SC& c, F f) {
  using A = typename SA::Element;
  using B = typename SB::Element;
  using C = typename SC::Element;
  using Out = std::decay_t<std::invoke_result_t<F&, const A&, const B&, const C&>>;
  return Observable<Out>(new CombineOrigin<Out, A, B, C>(std::move(f), a, b, c));
}
template <class SA, class SB, class SC, class SD, class F>
auto CombineLatest(const SA& a, const SB& b, const SC& c, const SD& d, F f) {
  using A = typename SA::Element;
  using B = typename SB::Element;
  using C = typename SC::Element;
  using D = typename SD::Element;
  using Out = std::decay_t<std::invoke_result_t<F&, const A&, const B&, const C&, const D&>>;
  return Observable<Out>(new CombineOrigin<Out, A, B, C, D>(std::move(f), a, b, c, d));
}

// Once both have spoken: now, whenever either does.
template <class SA, class SB>
Observable<Unit> CombineAsUnit(const SA& a, const SB& b) {
  return CombineLatest(a, b, [](const auto&, const auto&) { return Unit{}; });
}

// The same for a list of sources of one type. An empty list completes at once.
template <class T>
struct CombineListOrigin final : Origin<std::vector<T>> {
  explicit CombineListOrigin(std::vector<Observable<T>> sources) : sources(std::move(sources)) {}
  // Needs no link to its origin, unlike the hub above: its handlers use only the slots and their
  // own index.
  struct Latest : Hub<std::vector<T>> {
    using Hub<std::vector<T>>::Hub;
    std::vector<std::optional<T>> values;
  };
  void Attach(Hears<std::vector<T>>& down) override {
    Ref<Latest> hub(new Latest(down));
    hub->alive += static_cast<int>(sources.size());
    // Has to happen before feeding. A source may speak during Feed(), and its handler must find
    // its own slot as well as the empty ones of the sources still to come.
    hub->values.resize(sources.size());
    for (std::size_t i = 0; i < sources.size(); ++i)
      Feed(*hub, sources[i], [i](Latest& h, Pass<T> v) {
        h.values[i] = v;
        std::vector<T> all;
        for (auto& value : h.values) {
          // One silent source holds back the whole list, so a vector that goes down has one
          // element per source, in the order of the sources.
          if (!value) return;
          all.push_back(*value);
        }
        h.down->OnNext(all);
      });
    hub->Gone();
  }
  std::vector<Observable<T>> sources;
};
template <class T>
Observable<std::vector<T>> CombineLatest(std::vector<Observable<T>> sources) {
  return Observable<std::vector<T>>(new CombineListOrigin<T>(std::move(sources)));
}

// True while all are. Speaks whenever one of them does, also when the answer stays the same.
template <class... S>
Observable<bool> CombineUsingAnd(const Observable<bool>& first, const S&... others) {
  // Folds from the left: a, b and c become (a && b) && c. Even if the first is false, nothing is
  // told until the others have spoken. Without others the first comes back unchanged.
  Observable<bool> all = first;
  ((all = CombineLatest(all, others, [](bool a, bool b) { return a && b; })), ...);
  return all;
}

}  // namespace varnholt
