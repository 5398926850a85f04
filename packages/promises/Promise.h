#pragma once
#include <vector>

#include "packages/promises/IPromise.h"

namespace varnholt {

// Where promises come from:
//   return Promise::Create<std::string>([&](const IResolver<std::string>& answer) {
//     _shop.Ask([answer](std::string id) { answer.Resolve(std::move(id)); });
//   });
struct Promise {
  // The function runs at once; it settles the promise now or later, by a resolver or by two functions,
  // resolve and reject. What it throws becomes the reason, or what a second function makes of it.
  template <class A = void, class E = Exception, class F>
  static IPromise<A, E> Create(F setUp) {
    return IPromise<A, E>::Create([&](const IResolver<A, E>& resolver) { SetUp(resolver, setUp); });
  }
  template <class A, class E, class F, class G>
  static IPromise<A, E> Create(F setUp, G makeReason) {
    return IPromise<A, E>::Create([&](const IResolver<A, E>& resolver) {
      try {
        SetUp(resolver, setUp);
      } catch (...) {
        resolver.Reject(makeReason(Exception::Current()));
      }
    });
  }

  // Already settled
  static IPromise<> Resolve() { return IPromise<>::Resolved({}); }
  template <class A, class E = Exception>
  static IPromise<A, E> Resolve(A value) {
    return IPromise<A, E>::Resolved(std::move(value));
  }
  template <class A = void, class E = Exception>
  static IPromise<A, E> Reject(E reason) {
    return IPromise<A, E>::Rejected(std::move(reason));
  }
  static IPromise<Unit> ResolveUnit() { return Resolve(Unit{}); }
  static IPromise<Unit> RejectUnit(Exception reason) { return Reject<Unit>(std::move(reason)); }
  template <class A = void, class E = Exception>
  static IPromise<A, E> Never() {
    return IPromise<A, E>::Create([](const auto&) {});
  }

  template <class A, class E>
  static IPromise<A, E> ToPromise(const IPromiseOutcome<A, E>& outcome) {
    return outcome.IsValue() ? Resolve<A, E>(outcome.Value()) : Reject<A, E>(outcome.Reason());
  }

  // ---- with time
  static IPromise<> NewFrame(Scheduler& scheduler);
  // After so much game time; with 0 one frame later.
  static IPromise<> Timer(IDisposer& owner, Scheduler& scheduler, std::int64_t milliseconds);

  // ---- many as one, in the order of the list: include Combine.h
  // All values, or the first rejection's reason.
  template <class A, class E>
  static auto All(const std::vector<IPromise<A, E>>& promises);
  // Whatever comes first.
  template <class A, class E>
  static IPromise<A, E> Race(const std::vector<IPromise<A, E>>& promises);
  // The first value; all reasons when there is none.
  template <class A, class E>
  static auto Any(const std::vector<IPromise<A, E>>& promises);
  // Waits for all: every outcome; or every value, unless there are reasons.
  template <class A, class E>
  static auto AllSettled(const std::vector<IPromise<A, E>>& promises);
  template <class A, class E>
  static auto Aggregate(const std::vector<IPromise<A, E>>& promises);
  static IPromise<Unit> WaitAll(const IPromise<>& first, const IPromise<>& second);
  // Values of different types, joined by a function: All(login, savegame, [](…, …) { … })
  template <class A, class B, class E, class F>
  static auto All(const IPromise<A, E>& a, const IPromise<B, E>& b, F join);
  template <class A, class B, class C, class E, class F>
  static auto All(const IPromise<A, E>& a, const IPromise<B, E>& b, const IPromise<C, E>& c, F join);
  template <class A, class B, class C, class D, class E, class F>
  static auto All(const IPromise<A, E>& a, const IPromise<B, E>& b, const IPromise<C, E>& c,
                  const IPromise<D, E>& d, F join);
  // A pair of both values; of two promises where one has none, the other's value.
  template <class A, class B, class E>
  static auto CombineWith(const IPromise<A, E>& a, const IPromise<B, E>& b);

 private:
  template <class A, class E, class F>
  static void SetUp(const IResolver<A, E>& resolver, F& setUp) {
    if constexpr (std::invocable<F&, const IResolver<A, E>&>) {
      setUp(resolver);
    } else {
      setUp([resolver](auto... value) { resolver.Resolve(std::move(value)...); },
            [resolver](E reason) { resolver.Reject(std::move(reason)); });
    }
  }
};

}  // namespace varnholt
