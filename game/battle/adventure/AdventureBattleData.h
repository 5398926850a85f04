#pragma once
#include <map>
#include <vector>

#include "game/balance/AdventureBattleEvolutionsEntity.h"
#include "game/balance/AdventureBattlesEntity.h"
#include "game/balance/BattleGenerationSettingDto.h"
#include "game/balance/RewardItem.h"

namespace varnholt {

class ImportEntityProvider;

// The battles of the adventure. Each time all of them were won, they become harder.
class AdventureBattleData {
 public:
  explicit AdventureBattleData(const ImportEntityProvider& tables);

  std::int32_t BattlesPerAdventure() const { return _levels.rbegin()->first; }
  std::int32_t MaxEvolution() const { return _evolutions.back().ValidBeforeEvolutions; }
  BattleGenerationSettingDto GetBattleGenerationSettings(std::int32_t level, std::int32_t evolution) const;
  const std::vector<RewardItem>& GetReward(std::int32_t level) const { return _rewards.at(level); }
  std::int32_t GetBonusCollectibleTier(std::int32_t level) const;  // there is none after the last battle

 private:
  double GetScaleFactor(std::int32_t evolution) const;

  std::map<std::int32_t, AdventureBattlesEntity::Param> _levels;
  std::map<std::int32_t, std::vector<RewardItem>> _rewards;
  std::vector<AdventureBattleEvolutionsEntity::Param> _evolutions;  // in ascending order
};

}  // namespace varnholt
