#pragma once
#include <vector>

#include "game/balance/BattleRewardRow.h"

namespace varnholt {

// What each battle of the adventure pays.
struct AdventureBattleRewardsEntity {
  static constexpr const char* kTable = "AdventureBattleRewards";
  using Param = BattleRewardRow;
  std::vector<Param> Params;
};

}  // namespace varnholt
