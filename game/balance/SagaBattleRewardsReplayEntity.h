#pragma once
#include <vector>

#include "game/balance/BattleRewardRow.h"

namespace varnholt {

// What winning a saga level again pays.
struct SagaBattleRewardsReplayEntity {
  static constexpr const char* kTable = "SagaBattleRewardsReplay";
  using Param = BattleRewardRow;
  std::vector<Param> Params;
};

}  // namespace varnholt
