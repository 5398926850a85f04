#pragma once
#include <cstdint>
#include <stdexcept>

namespace varnholt {

// What it costs to lift the fog from the islands, one after the other.
struct IslandData {
  static constexpr std::int32_t MaxSections = 6;
  static double GetCostForUnlockingSection(std::int32_t section) {  // counted from 1
    constexpr double kCosts[MaxSections]{1e6, 5e9, 1e12, 1e15, 1e18, 1e19};
    if (section < 1 || section > MaxSections) throw std::out_of_range("section: No fog section setup");
    return kCosts[section - 1];
  }
};

}  // namespace varnholt
