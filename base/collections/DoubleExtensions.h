#pragma once
#include <algorithm>
#include <cstdint>
#include <limits>

namespace varnholt {

// Unlike std::clamp it bears limits that have crossed: then the upper one holds.
constexpr double Clamp(double self, double min, double max) { return std::min(std::max(self, min), max); }

// What stands before the point; too much becomes as much as there can be.
constexpr std::int32_t WholePart(double self) {
  using Limits = std::numeric_limits<std::int32_t>;
  return static_cast<std::int32_t>(Clamp(self, Limits::min(), Limits::max()));
}

}  // namespace varnholt
