#pragma once
#include <functional>
#include <type_traits>

#include "base/reactive/IDisposer.h"
#include "packages/promises/IPromiseOutcome.h"
#include "packages/promises/IResolver.h"

namespace varnholt {

template <class A = void, class E = Exception>
class IPromise;

template <class P>
inline constexpr bool isPromise = false;
template <class A, class E>
inline constexpr bool isPromise<IPromise<A, E>> = true;

// Callbacks may leave out the value.
template <class F, class... V>
decltype(auto) CallWith(const F& f, const V&... value) {
  if constexpr (std::invocable<const F&, const V&...>) {
    return std::invoke(f, value...);
  } else {
    return std::invoke(f);
  }
}
template <class F, class A>
struct CalledWith {
  using Result = decltype(CallWith(std::declval<const F&>(), std::declval<const A&>()));
};

// A result that comes once, perhaps late: resolved with a value or rejected with a reason. Handlers run in
// the order in which they were registered, inside the call that settles the promise, or at once when it has
// settled.
//
//   account.Install()
//       .ThenSelect([](const Answer& answer) { return answer.id; })
//       .Then(life, [this](const std::string& id) { … }, [this](const Exception& error) { … });
//
// After the owner's end no handler is called. Operations that return a new promise say so in their result
// type.
template <class A, class E>
class IPromise {
  static constexpr bool kBlind = std::is_void_v<A> && std::same_as<E, Exception>;
  static constexpr bool kPlain = !kBlind && std::same_as<E, Exception>;
  using Face =
      std::conditional_t<kBlind, AnyPromise,
                         std::conditional_t<kPlain, ValuePromise<Stored<A>>, PromiseState<Stored<A>, E>>>;

 public:
  using Value = A;
  using Reason = E;

  IPromise() = default;  // none
  IPromise(Ref<Face> face) : _face(std::move(face)) {}
  // The same promise through a wider face.
  template <class A2, class E2>
  requires(!(std::same_as<A, A2> && std::same_as<E, E2>)&&std::same_as<E, Exception> &&
           (std::same_as<A, A2> || std::is_void_v<A>)) IPromise(const IPromise<A2, E2>& other)
      : _face(other.Object().get()) {}
  explicit operator bool() const { return static_cast<bool>(_face); }
  bool operator==(const IPromise& other) const { return _face.get() == other._face.get(); }
  const Ref<Face>& Object() const { return _face; }

  // ---- handlers; each returns this very promise
  template <class F, class G>
  requires(!std::derived_from<F, IDisposer>) const IPromise& Then(F onResolve, G onReject) const {
    if constexpr (kBlind) {
      _face->Attach(std::move(onResolve), std::move(onReject));
    } else if constexpr (kPlain) {
      _face->AttachValue(std::move(onResolve), std::move(onReject));
    } else {
      _face->AttachTyped(std::move(onResolve), std::move(onReject));
    }
    return *this;
  }
  template <class F>
  const IPromise& Then(F onResolve) const {
    return Then(std::move(onResolve), [] {});
  }
  template <class F>
  const IPromise& Then(IDisposer& owner, F onResolve) const {
    return Then(owner, std::move(onResolve), [] {});
  }
  template <class F, class G>
  const IPromise& Then(IDisposer& owner, F onResolve, G onReject) const {
    struct Life final : Ending {};
    Ref<Life> life(new Life());
    owner.Add(*life);
    const auto whileAlive = [life](auto f) {
      return [life, f = std::move(f)](const auto&... value) {
        if (life->Ended()) return;
        life->Dispose();
        CallWith(f, value...);
      };
    };
    return Then(whileAlive(std::move(onResolve)), whileAlive(std::move(onReject)));
  }
  template <class G>
  const IPromise& Handle(G onReject) const {
    return Then([] {}, std::move(onReject));
  }
  template <class F>
  const IPromise& Finally(F onSettled) const {
    return Then([onSettled] { onSettled(); }, [onSettled] { onSettled(); });
  }
  template <class F>
  const IPromise& ThenIfTrue(F ifTrue) const requires std::same_as<A, bool> {
    return Then([ifTrue = std::move(ifTrue)](bool yes) {
      if (yes) ifTrue();
    });
  }
  template <class F>
  const IPromise& ThenIfFalse(F ifFalse) const requires std::same_as<A, bool> {
    return Then([ifFalse = std::move(ifFalse)](bool yes) {
      if (!yes) ifFalse();
    });
  }

  // ---- new promises
  // With what the function makes of the value; with two functions also of the reason.
  template <class F>
  auto ThenSelect(F map) const {
    using B = typename CalledWith<F, Stored<A>>::Result;
    return Derive<B, E>([&](const IResolver<B, E>& resolver) {
      Then([resolver, map = std::move(map)](const auto&... v) { ResolveWith(resolver, map, v...); },
           [resolver](const E& reason) { resolver.Reject(reason); });
    });
  }
  template <class F, class G>
  auto ThenSelect(F map, G mapReason) const {
    using B = typename CalledWith<F, Stored<A>>::Result;
    return Derive<B, E>([&](const IResolver<B, E>& resolver) {
      Then([resolver, map = std::move(map)](const auto&... v) { ResolveWith(resolver, map, v...); },
           [resolver, mapReason = std::move(mapReason)](const E& r) { ResolveWith(resolver, mapReason, r); });
    });
  }
  // Follows the promise that the function returns.
  template <class F>
  auto ThenContinueWith(F next) const {
    using P = typename CalledWith<F, Stored<A>>::Result;
    return Derive<typename P::Value, typename P::Reason>([&](const auto& resolver) {
      Then([resolver, next = std::move(next)](const auto&... v) { FollowWith(resolver, next, v...); },
           [resolver](const E& reason) {
             if constexpr (std::same_as<typename P::Reason, E>) {
               resolver.Reject(reason);
             } else {
               resolver.Fail(PromiseFramework::ToException(reason));
             }
           });
    });
  }
  template <class F, class G>
  auto ThenContinueWith(F next, G nextOfReason) const {
    using P = typename CalledWith<F, Stored<A>>::Result;
    return Derive<typename P::Value, typename P::Reason>([&](const auto& resolver) {
      Then([resolver, next = std::move(next)](const auto&... v) { FollowWith(resolver, next, v...); },
           [resolver, next = std::move(nextOfReason)](const E& reason) {
             FollowWith(resolver, next, reason);
           });
    });
  }

  // ---- recovery
  // The value, or what the catcher makes of the reason.
  template <class G>
  IPromise Catch(G catcher) const {
    return ThenSelect([](const auto&... v) { return Same(v...); }, std::move(catcher));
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
  template <class G>
  auto TryToCatch(G catcher) const {
    using P = typename CalledWith<G, E>::Result;
    return ThenContinueWith([](const auto&... v) { return P::Resolved(v...); }, std::move(catcher));
  }
  template <class G>
  auto ThenSelectError(G transform) const {
    using P = IPromise<Stored<A>, typename CalledWith<G, E>::Result>;
    return ThenContinueWith(
        [](const auto&... v) {
          if constexpr (sizeof...(v) == 0) {
            return P::Resolved(Unit{});
          } else {
            return P::Resolved(v...);
          }
        },
        [transform = std::move(transform)](const E& reason) {
          return P::Rejected(CallWith(transform, reason));
        });
  }
  template <class F>
  auto FinallySelect(F onSettled) const {
    return IPromise<>(*this).ThenSelect(onSettled, onSettled);
  }
  template <class F>
  auto FinallyContinueWith(F onSettled) const {
    return IPromise<>(*this).ThenContinueWith(onSettled, onSettled);
  }

  // ---- branching and filtering
  template <class F, class G>
  auto ThenConditionally(F ifTrue, G ifFalse) const requires std::same_as<A, bool> {
    return ThenContinueWith([=](bool yes) { return yes ? ifTrue() : ifFalse(); });
  }
  IPromise ThenRejectIfFalse(E ifFalse) const requires std::same_as<A, bool> {
    return ThenContinueWith([=](bool yes) { return yes ? Resolved(true) : Rejected(ifFalse); });
  }
  template <class F>
  IPromise Where(F predicate) const requires std::same_as<E, Exception> {
    return ThenContinueWith([predicate = std::move(predicate)](const auto&... v) {
      return CallWith(predicate, v...) ? Resolved(v...) : Rejected(Exception::Make<WhereException>());
    });
  }
  template <class F, class G>
  IPromise Where(F predicate, G ifFalse) const {
    return ThenContinueWith([=](const auto&... v) {
      return CallWith(predicate, v...) ? Resolved(v...) : Rejected(CallWith(ifFalse, v...));
    });
  }
  // Its own value, after the side promise that the function returns has resolved.
  template <class F>
  IPromise WaitFor(F side) const {
    return ThenContinueWith([side = std::move(side)](const auto&... v) {
      return CallWith(side, v...).ThenSelect([v...] { return Same(v...); });
    });
  }
  IPromise<Unit, E> ToUnitPromise() const {
    if constexpr (std::same_as<A, Unit>) {
      return *this;
    } else {
      return ThenSelect([] { return Unit{}; });
    }
  }

  static IPromise Resolved(Stored<A> value) {
    Ref<PromiseState<Stored<A>, E>> state(new PromiseState<Stored<A>, E>());
    state->Resolve(std::move(value));
    return IPromise(state.get());
  }
  static IPromise Resolved() requires std::is_void_v<A> { return Resolved(Unit{}); }
  static IPromise Rejected(E reason) {
    Ref<PromiseState<Stored<A>, E>> state(new PromiseState<Stored<A>, E>());
    state->Reject(std::move(reason));
    return IPromise(state.get());
  }

  // Runs the function with the settling side; what it throws becomes the reason.
  template <class B, class E2, class F>
  static IPromise<B, E2> Derive(F setUp) {
    Ref<PromiseState<Stored<B>, E2>> state(new PromiseState<Stored<B>, E2>());
    const IResolver<B, E2> resolver(state);
    try {
      setUp(resolver);
    } catch (...) {
      resolver.Fail(Exception::Current());
    }
    return IPromise<B, E2>(state.get());
  }

 private:
  static void Same() {}
  template <class V>
  static V Same(const V& v) {
    return v;
  }
  template <class R, class F, class... V>
  static void ResolveWith(const R& resolver, const F& f, const V&... v) {
    try {
      if constexpr (std::is_void_v<decltype(CallWith(f, v...))>) {
        CallWith(f, v...);
        resolver.Resolve(Unit{});
      } else {
        resolver.Resolve(CallWith(f, v...));
      }
    } catch (...) {
      resolver.Fail(Exception::Current());
    }
  }
  template <class R, class F, class... V>
  static void FollowWith(const R& resolver, const F& f, const V&... v) {
    try {
      const auto next = CallWith(f, v...);
      if (!next) throw std::logic_error("A Continuation of IPromise returned null");
      next.Then(
          [resolver](const auto&... value) {
            if constexpr (sizeof...(value) == 0) {
              resolver.Resolve(Unit{});
            } else {
              resolver.Resolve(value...);
            }
          },
          [resolver](const auto& reason) { resolver.Reject(reason); });
    } catch (...) {
      resolver.Fail(Exception::Current());
    }
  }
  Ref<Face> _face;
};

}  // namespace varnholt
