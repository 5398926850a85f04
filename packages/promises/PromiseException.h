#pragma once
#include <stdexcept>
#include <utility>

#include "packages/promises/TextOf.h"

namespace varnholt {

// A reason that is no exception, on its way to someone who listens for exceptions.
template <class E>
class PromiseException : public std::runtime_error {
 public:
  explicit PromiseException(E reason)
      : std::runtime_error("Promise was rejected. reason:\n" + TextOf(reason)), Reason(std::move(reason)) {}
  const E Reason;
};

// The reason of a promise whose value was not what was asked for.
class WhereException : public std::runtime_error {
 public:
  WhereException() : std::runtime_error("Did not meet criteria") {}
  template <class A>
  explicit WhereException(const A& value)
      : std::runtime_error("Value '" + TextOf(value) + "' did not meet criteria") {}
};

}  // namespace varnholt
