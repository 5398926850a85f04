#pragma once
#include <array>
#include <cstdint>
#include <stdexcept>

namespace varnholt {

// What it costs to see more of the island.
class IslandData {
 public:
  static constexpr std::int32_t MaxSections = 6;
  static double GetCostForUnlockingSection(std::int32_t section) {
    static constexpr std::array<double, MaxSections> kCosts{1e6, 5e9, 1e12, 1e15, 1e18, 1e19};
    if (section < 1 || section > MaxSections) throw std::out_of_range("No fog section setup");
    return kCosts[static_cast<std::size_t>(section - 1)];
  }
};

}  // namespace varnholt
