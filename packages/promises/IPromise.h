#pragma once
#include "packages/promises/IPromiseOutcome.h"
#include "packages/promises/PromiseHandle.h"

namespace varnholt {

template <class T>
class Observable;
class Scheduler;

template <class F>
concept PromiseHandler = !std::derived_from<F, IDisposer>;  // an owner may come before a handler, and is none

// A result that comes once, perhaps late: resolved with a value or rejected with a reason. Handlers run in
// the order in which they were registered, inside the call that settles the promise, or at once when it has
// settled.
//
//   account.Install()
//       .ThenSelect([](const Answer& answer) { return answer.id; })
//       .Then(life, [this](const std::string& id) { … }, [this](const Exception& error) { … });
//
// Whoever captures `this` gives an owner first: after its end the function isn't called, and a promise that
// waits for it never settles.
template <class A = void, class E = Exception>
class IPromise : public PromiseHandle<A, E> {
  using V = Stored<A>;
  using Base = PromiseHandle<A, E>;
  using typename Base::Nothing;
  struct Unmet {
    Exception operator()(const V& value) const {
      if constexpr (std::is_void_v<A>) {
        return Exception::Make<WhereException>();
      } else {
        return Exception::Make<WhereException>(value);
      }
    }
  };

 public:
  using Value = A;
  using Reason = E;

  IPromise() = default;  // none
  explicit IPromise(Ref<AnyPromise> promise) : Base(std::move(promise)) {}
  // The same promise, seen by someone who doesn't care for the value or hears every reason as an exception.
  template <class A2, class E2>
  requires(!(std::same_as<A, A2> && std::same_as<E, E2>)&&std::same_as<E, Exception> &&
           (std::same_as<A, A2> || std::is_void_v<A>)) IPromise(const IPromise<A2, E2>& other)
      : Base(other.Object()) {}

  // ---- handlers; each answers with this very promise
  template <PromiseHandler F, class... G>
  IPromise Then(F onResolve, G... onReject) const {
    return Listen(nullptr, std::move(onResolve), std::move(onReject)...);
  }
  template <class F, class... G>
  IPromise Then(IDisposer& owner, F onResolve, G... onReject) const {
    return Listen(&owner, std::move(onResolve), std::move(onReject)...);
  }
  template <class G>
  IPromise Handle(G onReject) const {
    return Listen(nullptr, Nothing(), std::move(onReject));
  }
  template <class G>
  IPromise Handle(IDisposer& owner, G onReject) const {
    return Listen(&owner, Nothing(), std::move(onReject));
  }
  template <class F>
  IPromise Finally(F onSettled) const {
    return Listen(nullptr, onSettled, onSettled);
  }
  template <class F>
  IPromise Finally(IDisposer& owner, F onSettled) const {
    return Listen(&owner, onSettled, onSettled);
  }
  template <PromiseHandler F, class... G>
  IPromise ThenIfTrue(F ifTrue, G... onReject) const {
    return Listen(nullptr, If(true, std::move(ifTrue)), std::move(onReject)...);
  }
  template <class F, class... G>
  IPromise ThenIfTrue(IDisposer& owner, F ifTrue, G... onReject) const {
    return Listen(&owner, If(true, std::move(ifTrue)), std::move(onReject)...);
  }
  template <PromiseHandler F, class... G>
  IPromise ThenIfFalse(F ifFalse, G... onReject) const {
    return Listen(nullptr, If(false, std::move(ifFalse)), std::move(onReject)...);
  }
  template <class F, class... G>
  IPromise ThenIfFalse(IDisposer& owner, F ifFalse, G... onReject) const {
    return Listen(&owner, If(false, std::move(ifFalse)), std::move(onReject)...);
  }

  // ---- new promises
  // Resolved with what the function makes of the value, or with a fixed value. A second function makes one of
  // the reason.
  template <PromiseHandler F, class... G>
  auto ThenSelect(F map, G... mapReason) const {
    return Select(nullptr, std::move(map), std::move(mapReason)...);
  }
  template <class F, class... G>
  auto ThenSelect(IDisposer& owner, F map, G... mapReason) const {
    return Select(&owner, std::move(map), std::move(mapReason)...);
  }
  // Follows the promise that the function returns.
  template <PromiseHandler F, class... G>
  auto ThenContinueWith(F next, G... nextOfReason) const {
    return Continue(nullptr, std::move(next), std::move(nextOfReason)...);
  }
  template <class F, class... G>
  auto ThenContinueWith(IDisposer& owner, F next, G... nextOfReason) const {
    return Continue(&owner, std::move(next), std::move(nextOfReason)...);
  }

  // ---- recovery
  // The value, or what the catcher makes of the reason.
  template <class G>
  IPromise Catch(G catcher) const {
    return ThenSelect(&Same, std::move(catcher));
  }
  template <class G>
  IPromise Catch(IDisposer& owner, G catcher) const {
    return ThenSelect(owner, &Same, std::move(catcher));
  }
  // Never rejects: whatever happened becomes a value.
  auto Catch() const {
    if constexpr (std::is_void_v<A>) {
      return ThenSelect([] {}, [] {});
    } else {
      using Outcome = IPromiseOutcome<A, E>;
      return ThenSelect([](const A& value) { return Outcome::OfValue(value); },
                        [](const E& reason) { return Outcome::OfReason(reason); });
    }
  }
  // The same with a catcher that returns a promise.
  template <class G>
  auto TryToCatch(G catcher) const {
    return ThenContinueWith(&ResultOf<G, E>::Resolved, std::move(catcher));
  }
  template <class G>
  auto TryToCatch(IDisposer& owner, G catcher) const {
    return ThenContinueWith(owner, &ResultOf<G, E>::Resolved, std::move(catcher));
  }
  template <class G>
  auto ThenSelectError(G transform) const {
    return SelectError(nullptr, std::move(transform));
  }
  template <class G>
  auto ThenSelectError(IDisposer& owner, G transform) const {
    return SelectError(&owner, std::move(transform));
  }
  template <class F>
  auto FinallySelect(F onSettled) const {
    return IPromise<>(*this).ThenSelect(onSettled, onSettled);
  }
  template <class F>
  auto FinallySelect(IDisposer& owner, F onSettled) const {
    return IPromise<>(*this).ThenSelect(owner, onSettled, onSettled);
  }
  template <class F>
  auto FinallyContinueWith(F onSettled) const {
    return IPromise<>(*this).ThenContinueWith(onSettled, onSettled);
  }
  template <class F>
  auto FinallyContinueWith(IDisposer& owner, F onSettled) const {
    return IPromise<>(*this).ThenContinueWith(owner, onSettled, onSettled);
  }

  // ---- branching and filtering
  template <PromiseHandler F, class G, class... H>
  auto ThenConditionally(F ifTrue, G ifFalse, H... onReject) const {
    return ThenContinueWith([=](bool yes) { return yes ? ifTrue() : ifFalse(); }, std::move(onReject)...);
  }
  template <class F, class G, class... H>
  auto ThenConditionally(IDisposer& owner, F ifTrue, G ifFalse, H... onReject) const {
    return ThenContinueWith(
        owner, [=](bool yes) { return yes ? ifTrue() : ifFalse(); }, std::move(onReject)...);
  }
  IPromise ThenRejectIfFalse(E ifFalse) const {
    return ThenContinueWith([=](bool yes) { return yes ? Resolved(true) : Rejected(ifFalse); });
  }
  // Rejected unless the value meets the predicate; a reason of another type needs a function that makes it.
  template <PromiseHandler F, class G = Unmet>
  IPromise Where(F predicate, G ifFalse = {}) const {
    return Filter(nullptr, std::move(predicate), std::move(ifFalse));
  }
  template <class F, class G = Unmet>
  IPromise Where(IDisposer& owner, F predicate, G ifFalse = {}) const {
    return Filter(&owner, std::move(predicate), std::move(ifFalse));
  }
  // Its own value, after the side promise that the function returns has resolved.
  template <class F>
  IPromise WaitFor(F side) const {
    return Accompany(nullptr, std::move(side));
  }
  template <class F>
  IPromise WaitFor(IDisposer& owner, F side) const {
    return Accompany(&owner, std::move(side));
  }
  IPromise<Unit, E> ToUnitPromise() const {
    if (*this && &this->Object()->ValueType() == &typeOf<Unit>) return IPromise<Unit, E>(this->Object());
    return ThenSelect([] { return Unit{}; });
  }

  // ---- with time and streams: include Bridges.h
  // Rejected when it takes longer, with the given reason or a TimeoutException.
  IPromise Timeout(IDisposer& owner, Scheduler& scheduler,
                   std::int64_t milliseconds) const requires std::same_as<E, Exception>;
  IPromise Timeout(IDisposer& owner, Scheduler& scheduler, std::int64_t milliseconds, E reason) const;
  // Settles as this one does, one frame later.
  IPromise OnMainThread(Scheduler& scheduler) const;
  // The value and the end, or the reason as the stream's error; for each subscriber anew.
  Observable<V> ToObservable() const;

  static IPromise Resolved(V value) {
    const Ref<PromiseState<V, E>> state(new PromiseState<V, E>());
    state->Resolve(std::move(value));
    return IPromise(state);
  }
  static IPromise Rejected(E reason) {
    const Ref<PromiseState<V, E>> state(new PromiseState<V, E>());
    state->Reject(std::move(reason));
    return IPromise(state);
  }
  // Runs the function with the settling side; what it throws becomes the reason.
  template <class F>
  static IPromise Create(F&& setUp) {
    const Ref<PromiseState<V, E>> state(new PromiseState<V, E>());
    const IResolver<A, E> resolver(state);
    try {
      setUp(resolver);
    } catch (...) {
      resolver.Fail(Exception::Current());
    }
    return IPromise(state);
  }

 private:
  static A Same([[maybe_unused]] const V& value) {
    if constexpr (!std::is_void_v<A>) return value;
  }
  template <class F, class... G>
  IPromise Listen(IDisposer* owner, F onResolve, G... onReject) const {
    const IPromise self(*this);  // a handler may end whoever holds this one
    self.Attach(owner, std::move(onResolve), std::move(onReject)...);
    return self;
  }
  template <class F>
  static auto If(bool wanted, F f) {
    return [wanted, f = std::move(f)](bool is) mutable {
      if (is == wanted) f();
    };
  }

  template <class F, class... G>
  auto Select(IDisposer* owner, F map, G... mapReason) const {
    if constexpr (!std::invocable<F&, const V&> && !std::invocable<F&>) {
      return Select(
          owner, [map = std::move(map)] { return map; }, std::move(mapReason)...);
    } else {
      using B = ResultOf<F, V>;
      return IPromise<B, E>::Create([&](IResolver<B, E> to) {
        Listen(
            owner, [to, map = std::move(map)](const V& value) mutable { TryResolve(to, map, value); },
            [to, ... map = std::move(mapReason)](const E& reason) mutable {
              if constexpr (sizeof...(G) == 0) {
                to.Reject(reason);
              } else {
                (TryResolve(to, map, reason), ...);
              }
            });
      });
    }
  }
  template <class F, class... G>
  auto Continue(IDisposer* owner, F next, G... nextOfReason) const {
    using P = ResultOf<F, V>;
    using R = typename P::Reason;
    return P::Create([&](IResolver<typename P::Value, R> to) {
      Listen(
          owner, [to, next = std::move(next)](const V& value) mutable { TryContinue<P>(to, next, value); },
          [to, ... next = std::move(nextOfReason)](const E& reason) mutable {
            if constexpr (sizeof...(G) > 0) {
              (TryContinue<P>(to, next, reason), ...);
            } else if constexpr (std::same_as<E, R>) {
              to.Reject(reason);
            } else {
              to.Fail(ToException(reason));
            }
          });
    });
  }
  template <class G>
  auto SelectError(IDisposer* owner, G transform) const {
    using P = IPromise<V, ResultOf<G, E>>;
    return Continue(owner, &P::Resolved, [transform = std::move(transform)](const E& reason) mutable {
      return P::Rejected(CallWith(transform, reason));
    });
  }
  template <class F, class G>
  IPromise Filter(IDisposer* owner, F predicate, G ifFalse) const {
    return Continue(owner, [=](const V& value) mutable {
      return CallWith(predicate, value) ? Resolved(value) : Rejected(CallWith(ifFalse, value));
    });
  }
  template <class F>
  IPromise Accompany(IDisposer* owner, F side) const {
    return Continue(owner, [side = std::move(side)](const V& value) mutable {
      return IPromise(CallWith(side, value).ThenSelect([value] { return Same(value); }));
    });
  }
};

}  // namespace varnholt
