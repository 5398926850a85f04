#pragma once
#include <concepts>

namespace varnholt {

// Equal, as far as a player could tell: "no number" equals itself, or it would be told again and again.
template <class T>
bool DefaultEquals(const T& a, const T& b) {
  if constexpr (std::floating_point<T>) {
    return a == b || (a != a && b != b);
  } else {
    return a == b;
  }
}

}  // namespace varnholt
