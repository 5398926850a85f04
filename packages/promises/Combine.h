#pragma once
#include <memory>
#include <vector>

#include "packages/promises/AggregateException.h"
#include "packages/promises/Promise.h"

namespace varnholt {

// Nobody can win a race without runners.
class EmptyRaceException : public std::runtime_error {
 public:
  EmptyRaceException() : std::runtime_error("Trying to Race an empty list of Promises") {}
};

// Exceptions become one, all other reasons stay a list.
template <class E>
auto Together(std::vector<E> reasons) {
  if constexpr (std::same_as<E, Exception>) {
    return AggregateException::Of(reasons);
  } else {
    return reasons;
  }
}

template <class A, class E>
auto Promise::AllSettled(const std::vector<IPromise<A, E>>& promises) {
  using Outcome = IPromiseOutcome<Stored<A>, E>;
  using Outcomes = std::vector<Outcome>;
  return Create<Outcomes>([&](const IResolver<Outcomes>& resolver) {
    if (promises.empty()) return resolver.Resolve({});
    struct Collected {
      std::vector<std::optional<Outcome>> outcomes;
      std::size_t missing;
    };
    const auto all = std::make_shared<Collected>(
        Collected{std::vector<std::optional<Outcome>>(promises.size()), promises.size()});
    for (std::size_t i = 0; i < promises.size(); ++i) {
      const auto settle = [all, i, resolver](Outcome outcome) {
        all->outcomes[i] = std::move(outcome);
        if (--all->missing > 0) return;
        Outcomes outcomes;
        for (auto& one : all->outcomes) outcomes.push_back(std::move(*one));
        resolver.Resolve(std::move(outcomes));
      };
      promises[i].Then([settle](const Stored<A>& value) { settle(Outcome::OfValue(value)); },
                       [settle](const E& reason) { settle(Outcome::OfReason(reason)); });
    }
  });
}

template <class A, class E>
auto Promise::Aggregate(const std::vector<IPromise<A, E>>& promises) {
  using Result = IPromise<std::vector<Stored<A>>, decltype(Together(std::vector<E>()))>;
  return AllSettled(promises).ThenContinueWith([](const auto& outcomes) {
    std::vector<E> reasons = Reasons(outcomes);
    return reasons.empty() ? Result::Resolved(Values(outcomes))
                           : Result::Rejected(Together(std::move(reasons)));
  });
}

template <class A, class E>
auto Promise::All(const std::vector<IPromise<A, E>>& promises) {
  using Values = std::vector<Stored<A>>;
  return Create<Values, E>([&](const IResolver<Values, E>& resolver) {
    for (const auto& promise : promises)
      promise.Handle([resolver](const E& reason) { resolver.Reject(reason); });
    Aggregate(promises).Then([resolver](const Values& values) { resolver.Resolve(values); });
  });
}

template <class A, class E>
IPromise<A, E> Promise::Race(const std::vector<IPromise<A, E>>& promises) {
  return Create<A, E>([&](const IResolver<A, E>& resolver) {
    if (promises.empty()) throw EmptyRaceException();
    for (const auto& promise : promises) resolver.Follow(promise);
  });
}

template <class A, class E>
auto Promise::Any(const std::vector<IPromise<A, E>>& promises) {
  using Reason = decltype(Together(std::vector<E>()));
  return Create<A, Reason>([&](const IResolver<A, Reason>& resolver) {
    for (const auto& promise : promises)
      promise.Then([resolver](const Stored<A>& value) { resolver.Resolve(value); });
    AllSettled(promises).Then([resolver](const auto& outcomes) {
      if (resolver.IsPending()) resolver.Reject(Together(Reasons(outcomes)));
    });
  });
}

inline IPromise<Unit> Promise::WaitAll(const IPromise<>& first, const IPromise<>& second) {
  return Aggregate(std::vector{first, second}).ThenSelect([] { return Unit{}; });
}

template <class A, class B, class E, class F>
auto Promise::All(const IPromise<A, E>& a, const IPromise<B, E>& b, F join) {
  using R = std::invoke_result_t<F&, const Stored<A>&, const Stored<B>&>;
  return Create<R, E>([&](const IResolver<R, E>& resolver) {
    const auto both = std::make_shared<std::pair<std::optional<Stored<A>>, std::optional<Stored<B>>>>();
    auto meet = [both, join, resolver]() mutable {
      if (!both->first || !both->second) return;
      auto joined = [&] { return join(*both->first, *both->second); };
      TryResolve(resolver, joined, Unit{});
    };
    const auto reject = [resolver](const E& reason) { resolver.Reject(reason); };
    a.Then([both, meet](const Stored<A>& value) mutable { both->first = value, meet(); }, reject);
    b.Then([both, meet](const Stored<B>& value) mutable { both->second = value, meet(); }, reject);
  });
}
template <class A, class B, class E>
auto Promise::CombineWith(const IPromise<A, E>& a, const IPromise<B, E>& b) {
  return All(a, b, []([[maybe_unused]] const Stored<A>& x, [[maybe_unused]] const Stored<B>& y) {
    if constexpr (!std::is_void_v<A> && !std::is_void_v<B>) {
      return std::pair(x, y);
    } else if constexpr (!std::is_void_v<A>) {
      return x;
    } else if constexpr (!std::is_void_v<B>) {
      return y;
    }
  });
}
template <class A, class B, class C, class E, class F>
auto Promise::All(const IPromise<A, E>& a, const IPromise<B, E>& b, const IPromise<C, E>& c, F join) {
  return All(CombineWith(a, b), c,
             [join](const auto& ab, const C& z) mutable { return join(ab.first, ab.second, z); });
}
template <class A, class B, class C, class D, class E, class F>
auto Promise::All(const IPromise<A, E>& a, const IPromise<B, E>& b, const IPromise<C, E>& c,
                  const IPromise<D, E>& d, F join) {
  return All(CombineWith(a, b), CombineWith(c, d), [join](const auto& ab, const auto& cd) mutable {
    return join(ab.first, ab.second, cd.first, cd.second);
  });
}

}  // namespace varnholt
