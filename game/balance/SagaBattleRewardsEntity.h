#pragma once
#include <vector>

#include "game/balance/BattleRewardRow.h"

namespace varnholt {

// What winning a saga level for the first time pays.
struct SagaBattleRewardsEntity {
  static constexpr const char* kTable = "SagaBattleRewards";
  using Param = BattleRewardRow;
  std::vector<Param> Params;
};

}  // namespace varnholt
