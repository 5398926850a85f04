#pragma once
#include <memory>
#include <type_traits>

#include "base/container/Wanted.h"

namespace varnholt {

// What a function gives that makes an object: a unique_ptr, or a reference to what lives elsewhere.
template <class T>
struct Returned {
  static_assert(std::is_lvalue_reference_v<T>, "the function returns a unique_ptr or a reference");
  using Object = std::remove_reference_t<T>;
  static void* Take(T object) { return &object; }
};
template <class T>
struct Returned<std::unique_ptr<T>> {
  using Object = T;
  static void* Take(std::unique_ptr<T> object) { return object.release(); }
};

template <class F, class R, class... A>
void* MakeWith(const Asking& asking, F& f, R (F::*)(A...) const) {
  if (asking.rehearsal) {
    if constexpr (sizeof...(A) == 0) return nullptr;
    asking.rehearsal->left = sizeof...(A);
  }
  const Wanted wanted{{&asking}};
  return Returned<R>::Take(f(static_cast<A>(wanted)...));
}
template <class F, class R, class... A>
R ReturnedBy(R (F::*)(A...) const);

}  // namespace varnholt
