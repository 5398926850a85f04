#pragma once
#include <tuple>
#include <vector>

#include "packages/promises/Promise.h"

namespace varnholt {

// Nobody can win a race without runners.
class EmptyRaceException : public std::runtime_error {
 public:
  EmptyRaceException() : std::runtime_error("Trying to Race an empty list of Promises") {}
};

// Several exceptions as one. A single one stays itself.
class AggregateException : public std::runtime_error {
 public:
  explicit AggregateException(std::vector<Exception> inner)
      : std::runtime_error("One or more errors occurred."), Inner(std::move(inner)) {}
  const std::vector<Exception> Inner;
  static Exception Of(const std::vector<Exception>& exceptions);
};

// Many promises as one. All orders are those of the list.
struct Combine {
  template <class A, class E>
  using Outcomes = std::vector<IPromiseOutcome<A, E>>;

  // Every outcome, once all have settled.
  template <class A, class E>
  static IPromise<Outcomes<A, E>> AllSettled(const std::vector<IPromise<A, E>>& promises) {
    return Promise::Create<Outcomes<A, E>>([&](const IResolver<Outcomes<A, E>>& resolver) {
      if (promises.empty()) return resolver.Resolve({});
      struct Collected {
        std::vector<std::optional<IPromiseOutcome<A, E>>> outcomes;
        std::size_t missing;
      };
      auto all = std::make_shared<Collected>(
          Collected{std::vector<std::optional<IPromiseOutcome<A, E>>>(promises.size()), promises.size()});
      for (std::size_t i = 0; i < promises.size(); ++i) {
        const auto settle = [all, i, resolver](IPromiseOutcome<A, E> outcome) {
          all->outcomes[i] = std::move(outcome);
          if (--all->missing > 0) return;
          Outcomes<A, E> outcomes;
          for (auto& o : all->outcomes) outcomes.push_back(*o);
          resolver.Resolve(std::move(outcomes));
        };
        promises[i].Then([settle](const A& v) { settle(IPromiseOutcome<A, E>::OfValue(v)); },
                         [settle](const E& r) { settle(IPromiseOutcome<A, E>::OfReason(r)); });
      }
    });
  }

  // All values, or the first rejection's reason.
  template <class A, class E>
  static IPromise<std::vector<A>, E> All(const std::vector<IPromise<A, E>>& promises) {
    return Promise::Create<std::vector<A>, E>([&](const IResolver<std::vector<A>, E>& resolver) {
      for (const auto& promise : promises)
        promise.Handle([resolver](const E& reason) { resolver.Reject(reason); });
      AllSettled(promises).Then([resolver](const Outcomes<A, E>& outcomes) {
        if (!resolver.IsPending()) return;
        std::vector<A> values;
        for (const auto& outcome : outcomes) values.push_back(outcome.Value());
        resolver.Resolve(std::move(values));
      });
    });
  }

  // Whatever comes first.
  template <class A, class E>
  static IPromise<A, E> Race(const std::vector<IPromise<A, E>>& promises) {
    return Promise::Create<A, E>([&](const IResolver<A, E>& resolver) {
      if (promises.empty()) throw EmptyRaceException();
      for (const auto& promise : promises)
        promise.Then([resolver](const A& value) { resolver.Resolve(value); },
                     [resolver](const E& reason) { resolver.Reject(reason); });
    });
  }

  // The first value; all reasons when there is none.
  template <class A, class E>
  static IPromise<A, std::vector<E>> Any(const std::vector<IPromise<A, E>>& promises) {
    return Promise::Create<A, std::vector<E>>([&](const IResolver<A, std::vector<E>>& resolver) {
      for (const auto& promise : promises)
        promise.Then([resolver](const A& value) { resolver.Resolve(value); });
      AllSettled(promises).Then([resolver](const Outcomes<A, E>& outcomes) {
        if (resolver.IsPending()) resolver.Reject(Reasons(outcomes));
      });
    });
  }

  // Waits for all: every value, or every reason.
  template <class A, class E>
  static IPromise<std::vector<A>, std::vector<E>> Aggregate(const std::vector<IPromise<A, E>>& promises) {
    return Promise::Create<std::vector<A>, std::vector<E>>([&](const auto& resolver) {
      AllSettled(promises).Then([resolver](const Outcomes<A, E>& outcomes) {
        std::vector<E> reasons = Reasons(outcomes);
        if (!reasons.empty()) return resolver.Reject(std::move(reasons));
        std::vector<A> values;
        for (const auto& outcome : outcomes) values.push_back(outcome.Value());
        resolver.Resolve(std::move(values));
      });
    });
  }
  static IPromise<Unit> WaitAll(const IPromise<>& first, const IPromise<>& second) {
    return Aggregate<Unit, Exception>({first.ToUnitPromise(), second.ToUnitPromise()})
        .ThenSelectError(
            [](const std::vector<Exception>& reasons) { return AggregateException::Of(reasons); })
        .ThenSelect([] { return Unit{}; });
  }

  // Values of different types, joined by a function: Combine::With(login, savegame, [](…, …) { … })
  template <class A, class B, class E, class F>
  static auto With(const IPromise<A, E>& a, const IPromise<B, E>& b, F join) {
    using R = std::invoke_result_t<F, const A&, const B&>;
    return Promise::Create<R, E>([&](const IResolver<R, E>& resolver) {
      b.Handle([resolver](const E& reason) { resolver.Reject(reason); });
      a.Then(
          [resolver, b, join](const A& x) {
            b.Then([resolver, x, join](const B& y) {
              try {
                resolver.Resolve(join(x, y));
              } catch (...) {
                resolver.Fail(Exception::Current());
              }
            });
          },
          [resolver](const E& reason) { resolver.Reject(reason); });
    });
  }

 private:
  template <class A, class E>
  static std::vector<E> Reasons(const Outcomes<A, E>& outcomes) {
    std::vector<E> reasons;
    for (const auto& outcome : outcomes)
      if (!outcome.IsValue()) reasons.push_back(outcome.Reason());
    return reasons;
  }
};

}  // namespace varnholt
