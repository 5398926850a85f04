/*
 * Turns a value into text for a message. The branch is chosen at compile time and the first that
 * fits wins, so their order matters.
 */
#pragma once
#include <concepts>
#include <exception>
#include <string>
#include <type_traits>

#include "base/container/Type.h"
#include "base/errors/Exception.h"

namespace varnholt {

std::string TextOf(double number);

// Any value or reason in a message; at least the name of its type.
template <class T>
std::string TextOf(const T& value) {
  if constexpr (std::constructible_from<std::string, const T&>) {
    return std::string(value);
  } else if constexpr (std::same_as<T, bool>) {
    // Must stand before the integral branch, which bool satisfies too: true would become "1".
    return value ? "true" : "false";
  } else if constexpr (std::integral<T>) {
    return std::to_string(value);
  } else if constexpr (std::is_enum_v<T>) {
    return std::to_string(static_cast<long long>(value));
  } else if constexpr (std::floating_point<T>) {
    // The cast makes the plain double overload the exact match, so a float doesn't come back to
    // this template.
    return TextOf(static_cast<double>(value));
  } else if constexpr (requires { std::string(value.ToString()); }) {
    return value.ToString();
  } else if constexpr (std::same_as<T, Exception>) {
    return value.Message();
  } else if constexpr (std::derived_from<T, std::exception>) {
    return value.what();
  } else if constexpr (requires { value ? TextOf(*value) : ""; }) {
    // An empty one gives empty text; a full one is followed through TextOf again.
    return value ? TextOf(*value) : "";  // pointers and optionals
  } else {
    return typeOf<T>.Name();
  }
}

}  // namespace varnholt
