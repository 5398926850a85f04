#pragma once
#include <cstdint>
#include <limits>
#include <map>
#include <vector>

#include "game/balance/BattleGenerationSettingDto.h"
#include "game/balance/RewardItem.h"
#include "game/balance/SagaBattleLevelsEntity.h"

namespace varnholt {

class ImportEntityProvider;

// The levels of the saga: how strong the enemies are, and what beating them pays. Asking for a level that no
// table knows throws.
class SagaBattlesData {
 public:
  static constexpr std::int32_t kNever = std::numeric_limits<std::int32_t>::max();
  explicit SagaBattlesData(const ImportEntityProvider& tables);

  std::int32_t GetMaxLevel() const { return _levels.rbegin()->first; }
  std::int32_t GetMaxPlayerShipAmount(std::int32_t level) const { return _levels.at(level).PlayerShipAmount; }
  BattleGenerationSettingDto GetBattleGenerationSettings(std::int32_t level) const {
    const auto& row = _levels.at(level);
    return BattleGenerationSettingDto::From(row, row.TargetBattlePower);
  }
  const std::vector<RewardItem>& GetReward(std::int32_t level) const { return _rewards.at(level); }
  const std::vector<RewardItem>& GetReplayReward(std::int32_t level) const {
    return _replayRewards.at(level);
  }

  // The level whose first win pays it; 0 for those every player has.
  std::int32_t GetBlueprintUnlockPoint(std::int32_t shipType) const;
  // Ship types, in the order in which a player who has won that level gets their blueprints.
  std::vector<std::int32_t> GetNextShipBlueprintsAfterBattleLevel(std::int32_t battleLevel) const;

 private:
  struct Blueprint {
    std::int32_t level, shipType;
  };
  std::map<std::int32_t, SagaBattleLevelsEntity::Param> _levels;
  std::map<std::int32_t, std::vector<RewardItem>> _rewards, _replayRewards;
  std::vector<Blueprint> _blueprints;  // by level
};

}  // namespace varnholt
