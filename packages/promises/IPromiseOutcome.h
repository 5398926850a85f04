#pragma once
#include <optional>
#include <string>
#include <utility>

#include "packages/promises/TextOf.h"

namespace varnholt {

// How a promise settled, as a value.
template <class A, class E>
class IPromiseOutcome {
 public:
  static IPromiseOutcome OfValue(A value) { return {std::move(value), {}}; }
  static IPromiseOutcome OfReason(E reason) { return {{}, std::move(reason)}; }

  bool IsValue() const { return _value.has_value(); }
  const A& Value() const { return _value.value(); }
  const E& Reason() const { return _reason.value(); }
  std::string ToString() const {
    return _value ? "{status: \"fulfilled\", value: " + TextOf(*_value) + "}"
                  : "{status: \"rejected\", reason: " + TextOf(*_reason) + "}";
  }

 private:
  IPromiseOutcome(std::optional<A> value, std::optional<E> reason)
      : _value(std::move(value)), _reason(std::move(reason)) {}
  std::optional<A> _value;
  std::optional<E> _reason;
};

}  // namespace varnholt
