/*
 * Holds the card cost, level cap and ability multiplier for a captain at a number of stars.
 */
#pragma once
#include <cstdint>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// What each star of a captain takes and brings.
struct CaptainStarsEntity {
  static constexpr const char* kTable = "CaptainStars";
  struct Param {
    std::int32_t CaptainId = 0;
    std::int32_t Stars = 0;
    std::int32_t CardCost = 0;
    std::int32_t LevelCap = 0;
    // A float, though AbilityValue in CaptainLevelsEntity is a double: 1.1 stored here becomes
    // about 1.10000002 when multiplied with it.
    float AbilityMultiplier = 0;
    void Tell(Fields& f) {
      f("CaptainId", CaptainId);
      f("Stars", Stars);
      f("CardCost", CardCost);
      f("LevelCap", LevelCap);
      f("AbilityMultiplier", AbilityMultiplier);
    }
  };
  std::vector<Param> Params;
};

}  // namespace varnholt
