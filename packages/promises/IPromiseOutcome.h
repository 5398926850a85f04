#pragma once
#include <optional>
#include <stdexcept>
#include <utility>

namespace varnholt {

// How a promise settled, as a value.
template <class A, class E>
class IPromiseOutcome {
 public:
  static IPromiseOutcome OfValue(A value) {
    IPromiseOutcome outcome;
    outcome._value = std::move(value);
    return outcome;
  }
  static IPromiseOutcome OfReason(E reason) {
    IPromiseOutcome outcome;
    outcome._reason = std::move(reason);
    return outcome;
  }
  bool IsValue() const { return _value.has_value(); }
  const A& Value() const { return _value.value(); }
  const E& Reason() const { return _reason.value(); }

 private:
  IPromiseOutcome() = default;
  std::optional<A> _value;
  std::optional<E> _reason;
};

// The reason of a promise whose value was not what was asked for.
class WhereException : public std::runtime_error {
 public:
  WhereException() : std::runtime_error("Did not meet criteria") {}
};

}  // namespace varnholt
