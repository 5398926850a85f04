#pragma once
#include <compare>
#include <concepts>
#include <functional>
#include <optional>
#include <string_view>
#include <type_traits>
#include <utility>
#include <vector>

#include "base/reactive/DefaultEquals.h"

namespace varnholt {

struct Optional;

// Pointers and handles of all kinds can be null, numbers can't.
template <class T>
bool IsNull(const T& value) {
  if constexpr (std::same_as<T, std::string_view>) {
    return false;  // it would take the null for a text, and read it
  } else if constexpr (requires { value == nullptr; }) {
    return value == nullptr;
  } else if constexpr (std::is_class_v<T> && std::constructible_from<bool, const T&>) {
    return !static_cast<bool>(value);
  } else {
    return false;
  }
}

// A value that may be missing. Two are equal when both are missing or both hold equal values.
//   dock.Ship().IfPresent([](const Ship& ship) { … }).IfNotPresent([] { … });
template <class T>
class IOptional {
 public:
  IOptional() = default;  // missing
  // What our own code keeps as std::optional, others may ask for as this one, and the other way round.
  IOptional(std::optional<T> value) : _value(std::move(value)) {}
  IOptional(std::nullopt_t) {}
  operator std::optional<T>() const { return _value; }

  // An action may empty or fill the very place in which this one is kept: all go by how it was.
  template <class F>
  IOptional IfPresent(F&& action) const {
    const IOptional before = *this;
    if (before._value) std::invoke(action, *before._value);
    return before;
  }
  template <class F>
  IOptional IfNotPresent(F&& action) const {
    const IOptional before = *this;
    if (!before._value) std::invoke(action);
    return before;
  }
  // Either may be null: then there is nothing to do.
  template <class F, class G>
  IOptional Apply(F&& ifPresent, G&& ifNotPresent) const {
    const IOptional before = *this;
    if constexpr (!std::same_as<std::decay_t<F>, std::nullptr_t>)
      if (!IsNull(ifPresent)) before.IfPresent(ifPresent);
    if constexpr (!std::same_as<std::decay_t<G>, std::nullptr_t>)
      if (!IsNull(ifNotPresent)) before.IfNotPresent(ifNotPresent);
    return before;
  }
  IOptional Alternatively(const IOptional& alternative) const { return _value ? *this : alternative; }
  bool IsPresent() const { return _value.has_value(); }
  bool IsNotPresent() const { return !_value; }
  template <class F>
  bool Matches(F&& predicate) const {
    return _value && std::invoke(predicate, *_value);
  }
  T ValueOr(T otherwise) const { return _value ? *_value : std::move(otherwise); }
  template <class F>
  requires std::is_invocable_r_v<T, F> T ValueOr(F&& makeOther)
  const { return _value ? *_value : std::invoke(makeOther); }

  bool operator==(const IOptional& other) const {
    return _value && other._value ? DefaultEquals<T>(*_value, *other._value)
                                  : IsPresent() == other.IsPresent();
  }
  // What is missing comes before all that is there.
  auto operator<=>(const IOptional& other) const requires std::three_way_comparable<T> {
    return _value <=> other._value;
  }
  // Walks over its value, or over nothing.
  const T* begin() const { return _value ? &*_value : nullptr; }
  const T* end() const { return _value ? &*_value + 1 : nullptr; }

 private:
  friend Optional;
  std::optional<T> _value;
};

// The values that are there, in their order.
template <class T>
std::vector<T> WhereIsPresent(const std::vector<IOptional<T>>& optionals) {
  std::vector<T> values;
  for (const auto& optional : optionals) values.insert(values.end(), optional.begin(), optional.end());
  return values;
}

// Where optional values come from.
struct Optional {
  template <class T>
  static IOptional<T> Of(T value) {
    IOptional<T> optional;
    optional._value = std::move(value);
    return optional;
  }
  template <class T>
  static IOptional<T> Empty() {
    return {};
  }
  // Missing when the value is null; every other value is there, 0 too.
  template <class T>
  static IOptional<T> ToOptional(T value) {
    return IsNull(value) ? IOptional<T>() : Of(std::move(value));
  }
  template <class T, class F>
  static auto Select(const IOptional<T>& optional, F&& mapper) {
    using Result = IOptional<std::decay_t<std::invoke_result_t<F, const T&>>>;
    return optional.IsPresent() ? ToOptional(std::invoke(mapper, *optional._value)) : Result();
  }
  template <class T, class S, class N>
  static auto Match(const IOptional<T>& optional, S&& some, N&& none) -> std::invoke_result_t<N> {
    return optional.IsPresent() ? std::invoke(some, *optional._value) : std::invoke(none);
  }
  template <class T>
  static IOptional<T> Flatten(const IOptional<IOptional<T>>& optional) {
    return optional.IsPresent() ? *optional._value : IOptional<T>();
  }
};

}  // namespace varnholt

template <class T>
struct std::hash<varnholt::IOptional<T>> {
  std::size_t operator()(const varnholt::IOptional<T>& optional) const {
    for (const T& value : optional) return std::hash<T>()(value);
    return 1;
  }
};
