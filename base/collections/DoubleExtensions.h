#pragma once
#include <algorithm>

namespace varnholt {

// Unlike std::clamp it bears limits that have crossed: then the upper one holds.
constexpr double Clamp(double self, double min, double max) { return std::min(std::max(self, min), max); }

}  // namespace varnholt
