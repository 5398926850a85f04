/*
 * Turns three tables into maps by level when it is constructed, and draws from the first-win
 * rewards a list of the blueprints they pay. Both queries below read that list alone. A level
 * entered twice in SagaBattleLevels, or two blueprints at one level, throws std::invalid_argument,
 * so no object comes of such tables.
 */
#include "game/balance/SagaBattlesData.h"

#include <algorithm>
#include <fmt/format.h>
#include <stdexcept>

#include "game/balance/ImportEntityProvider.h"
#include "game/balance/RewardType.h"
#include "game/balance/SagaBattleRewardsEntity.h"
#include "game/balance/SagaBattleRewardsReplayEntity.h"

namespace varnholt {

SagaBattlesData::SagaBattlesData(const ImportEntityProvider& tables) {
  for (const auto& level : tables.GetEntity<SagaBattleLevelsEntity>().Params)
    if (!_levels.emplace(level.Level, level).second)
      throw std::invalid_argument(fmt::format("SagaBattleLevels has level {} twice", level.Level));
  _rewards = ByLevel(tables.GetEntity<SagaBattleRewardsEntity>().Params);
  _replayRewards = ByLevel(tables.GetEntity<SagaBattleRewardsReplayEntity>().Params);
  for (const auto& [level, rewards] : _rewards)
    for (const RewardItem& reward : rewards)
      if (reward.RewardType == RewardType::BlueprintsConsumable)
        _blueprints.push_back({level, reward.SubType});
  // The map was walked in rising order of level, so the list is sorted and two blueprints of a
  // level stand side by side; comparing neighbours is enough.
  const auto twice = std::ranges::adjacent_find(_blueprints, {}, &Blueprint::level);
  if (twice != _blueprints.end())
    throw std::invalid_argument(
        fmt::format("SagaBattleRewards pays two blueprints at level {}", twice->level));
}

std::int32_t SagaBattlesData::GetBlueprintUnlockPoint(std::int32_t shipType) const {
  // Types up to 2 get 0 whatever the tables say.
  if (shipType <= 2) return 0;
  const auto found = std::ranges::find(_blueprints, shipType, &Blueprint::shipType);
  // kNever is the largest std::int32_t, so a type that no level pays compares as later than the
  // others.
  return found == _blueprints.end() ? kNever : found->level;
}

std::vector<std::int32_t> SagaBattlesData::GetNextShipBlueprintsAfterBattleLevel(
    std::int32_t battleLevel) const {
  std::vector<std::int32_t> types;
  // The level itself counts as won: with blueprints at 3, 7 and 12, a battleLevel of 7 leaves only
  // the one at 12.
  for (const Blueprint& blueprint : _blueprints)
    if (blueprint.level > battleLevel) types.push_back(blueprint.shipType);
  return types;
}

}  // namespace varnholt
