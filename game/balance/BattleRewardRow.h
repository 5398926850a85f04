#pragma once
#include <cstdint>
#include <map>
#include <vector>

#include "game/balance/RewardItem.h"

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

// In the table's order, which is the one in which they are paid.
inline std::map<std::int32_t, std::vector<RewardItem>> ByLevel(const std::vector<BattleRewardRow>& rows) {
  std::map<std::int32_t, std::vector<RewardItem>> rewards;
  for (const BattleRewardRow& row : rows)
    rewards[row.BattleLevel].push_back({row.ItemId, row.SubType, row.Amount});
  return rewards;
}

}  // namespace varnholt
