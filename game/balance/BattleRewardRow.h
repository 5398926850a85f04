#pragma once
#include <cstdint>

#include "base/records/Fields.h"
#include "game/balance/RewardType.h"

namespace varnholt {

// One thing that winning a battle pays.
struct BattleRewardRow {
  std::int32_t BattleLevel = 0;
  RewardType ItemId{};
  std::int32_t SubType = 0;
  double Amount = 0;
  void Tell(Fields& f) {
    f("BattleLevel", BattleLevel);
    f("ItemId", ItemId);
    f("SubType", SubType);
    f("Amount", Amount);
  }
};

}  // namespace varnholt
