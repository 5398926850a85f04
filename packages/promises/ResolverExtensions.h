#pragma once
#include <concepts>
#include <functional>
#include <stdexcept>
#include <type_traits>

#include "packages/promises/IResolver.h"

namespace varnholt {

// Callbacks may leave out the value; those of a promise without one have none.
template <class F, class V>
decltype(auto) CallWith(F& f, const V& value) {
  if constexpr (std::invocable<F&, const V&> && !(std::same_as<V, Unit> && std::invocable<F&>)) {
    return std::invoke(f, value);
  } else {
    return std::invoke(f);
  }
}
template <class F, class V>
using ResultOf = std::decay_t<decltype(CallWith(std::declval<F&>(), std::declval<const V&>()))>;

// Settles with what the function makes of the value. What it throws becomes the reason.
template <class B, class E, class F, class V>
void TryResolve(const IResolver<B, E>& resolver, F& f, const V& value) {
  try {
    if constexpr (std::is_void_v<decltype(CallWith(f, value))>) {
      CallWith(f, value);
      resolver.Resolve(Stored<B>());
    } else {
      resolver.Resolve(CallWith(f, value));
    }
  } catch (...) {
    resolver.Fail(Exception::Current());
  }
}

// Settles as the promise does that the function returns.
template <class P, class F, class V>
void TryContinue(const IResolver<typename P::Value, typename P::Reason>& resolver, F& f, const V& value) {
  using B = typename P::Value;
  using E = typename P::Reason;
  try {
    const P next = CallWith(f, value);
    if (next) return resolver.Follow(next);
    std::string name = std::is_void_v<B> ? "" : "<" + typeOf<B>.Name();
    if (!std::same_as<E, Exception>) name += ", " + typeOf<E>.Name();
    if (!name.empty()) name += ">";
    throw std::logic_error("A Continuation of IPromise" + name + " returned null");
  } catch (...) {
    resolver.Fail(Exception::Current());
  }
}

}  // namespace varnholt
