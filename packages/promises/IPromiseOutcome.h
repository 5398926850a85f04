/*
 * Keeps either a value or a reason in two optionals, of which exactly one is filled. The two
 * static makers are the way in, since the constructor is private, and IsValue decides by the
 * value's optional alone. The free functions split a list of outcomes into its values and its
 * reasons.
 */
#pragma once
#include <optional>
#include <string>
#include <utility>
#include <vector>

#include "packages/promises/TextOf.h"

namespace varnholt {

// How a promise settled, as a value.
template <class A, class E>
class IPromiseOutcome {
 public:
  static IPromiseOutcome OfValue(A value) { return {std::move(value), {}}; }
  static IPromiseOutcome OfReason(E reason) { return {{}, std::move(reason)}; }

  bool IsValue() const { return _value.has_value(); }
  // Throws std::bad_optional_access on a rejected outcome, so ask IsValue first.
  const A& Value() const { return _value.value(); }
  const E& Reason() const { return _reason.value(); }
  // Writes the one that is there; answers whether it is the value.
  bool Get(A& value, E& reason) const {
    // Both arguments are overwritten: the side that is missing becomes a default-constructed A or
    // E.
    value = _value.value_or(A());
    reason = _reason.value_or(E());
    return IsValue();
  }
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

template <class A, class E>
std::vector<A> Values(const std::vector<IPromiseOutcome<A, E>>& outcomes) {
  // Keeps the order but not the positions: 1, a rejection, 3 gives {1, 3}.
  std::vector<A> values;
  for (const auto& outcome : outcomes)
    if (outcome.IsValue()) values.push_back(outcome.Value());
  return values;
}
template <class A, class E>
std::vector<E> Reasons(const std::vector<IPromiseOutcome<A, E>>& outcomes) {
  std::vector<E> reasons;
  for (const auto& outcome : outcomes)
    if (!outcome.IsValue()) reasons.push_back(outcome.Reason());
  return reasons;
}

}  // namespace varnholt
