/*
 * Providers that return one fixed end of the range asked for, so that code drawing from them has a
 * known outcome.
 */
#pragma once
#include "base/random/IRandomRangeProvider.h"

namespace varnholt {

// Luck that can be foretold.
class MinValueRandomRangeProvider final : public IRandomRangeProvider {
 public:
  std::int32_t Range(std::int32_t inclusiveMinValue, std::int32_t) override { return inclusiveMinValue; }
};
class MaxValueRandomRangeProvider final : public IRandomRangeProvider {
 public:
  // The upper bound is excluded: Range(0, 16) gives 15.
  std::int32_t Range(std::int32_t, std::int32_t exclusiveMaxValue) override { return exclusiveMaxValue - 1; }
};

}  // namespace varnholt
