#pragma once
#include <cstdint>

namespace varnholt {

// All of the game's luck comes from here.
class IRandomRangeProvider {
 public:
  virtual ~IRandomRangeProvider() = default;
  // At least the first, below the second.
  virtual std::int32_t Range(std::int32_t inclusiveMinValue, std::int32_t exclusiveMaxValue) = 0;
};

}  // namespace varnholt
