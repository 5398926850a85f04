#pragma once
#include <algorithm>

#include "base/container/Factory.h"
#include "game/balance/RewardType.h"
#include "game/battle/BattleProviderSelectionModel.h"

namespace varnholt {

// A level of the mode that the map shows.
class BattleShipLevelBlockModel {
 public:
  using Factory = varnholt::Factory<BattleShipLevelBlockModel(std::int32_t level)>;
  BattleShipLevelBlockModel(std::int32_t level, const BattleProviderSelectionModel& battles)
      : _level(level), _levels(battles.SelectedBattleProvider()) {}

  std::int32_t Level() const { return _level; }
  Observable<bool> IsNextLevel() const {
    return Compare([](std::int32_t current, std::int32_t level) { return current == level; });
  }
  Observable<bool> IsLevelComplete() const {
    return Compare([](std::int32_t current, std::int32_t level) { return level < current; });
  }
  Observable<bool> HasSchematicReward() const {  // who has won it has the plans
    return IsLevelComplete().Select([this](bool isComplete) {
      return !isComplete && std::ranges::any_of(_levels.GetReward(_level), [](const RewardItem& reward) {
        return reward.RewardType == RewardType::BlueprintsConsumable;
      });
    });
  }
  const std::vector<EnemyShip>& Enemies() const { return _levels.GetEnemyShips(_level); }
  bool HasBoss() const {
    return std::ranges::any_of(Enemies(), [](const EnemyShip& ship) { return ship.isBoss; });
  }

 private:
  template <class F>
  Observable<bool> Compare(F f) const {
    return _levels.CurrentLevel()
        .Select([f, level = _level](std::int32_t current) { return f(current, level); })
        .DistinctUntilChanged();
  }

  const std::int32_t _level;
  const IBattleProvider& _levels;
};

}  // namespace varnholt
