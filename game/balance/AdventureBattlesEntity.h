/*
 * Holds the rows of AdventureBattles.csv, each with a level, a target power, five enemy slots and
 * a reward tier.
 */
#pragma once
#include <cstdint>
#include <vector>

#include "game/balance/EnemySlots.h"

namespace varnholt {

// The ten battles of the daily adventure.
struct AdventureBattlesEntity {
  static constexpr const char* kTable = "AdventureBattles";
  struct Param : EnemySlots {
    std::int32_t Level = 0;
    double BaseTargetBattlePower = 0;
    std::int32_t CollectibleRewardTier = 0;
    void Tell(Fields& f) {
      f("Level", Level);
      f("BaseTargetBattlePower", BaseTargetBattlePower);
      // The base has no Tell of its own, so without this call the slots would keep their zeros.
      TellSlots(f);
      f("CollectibleRewardTier", CollectibleRewardTier);
    }
  };
  std::vector<Param> Params;
};

}  // namespace varnholt
