#pragma once
#include <cstdint>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// What each of them pays.
struct AdventureBattleRewardsEntity {
  static constexpr const char* kTable = "AdventureBattleRewards";
  struct Param {
    std::int32_t BattleLevel = 0;
    std::int32_t ItemId = 0;
    std::int32_t SubType = 0;
    double Amount = 0;
    void Tell(Fields& f) {
      f("BattleLevel", BattleLevel);
      f("ItemId", ItemId);
      f("SubType", SubType);
      f("Amount", Amount);
    }
  };
  std::vector<Param> Params;
};

}  // namespace varnholt
