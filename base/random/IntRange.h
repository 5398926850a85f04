#pragma once
#include <cstdint>

namespace varnholt {

// Both ends belong to it. With its ends crossed it is empty.
struct IntRange {
  std::int32_t MinValue = 0, MaxValue = -1;

  constexpr bool IsInRange(std::int32_t value) const { return InRange(value, MinValue, MaxValue); }
  static constexpr bool InRange(std::int32_t value, std::int32_t minValue, std::int32_t maxValue) {
    return minValue <= value && value <= maxValue;
  }
  bool operator==(const IntRange&) const = default;
};

}  // namespace varnholt
