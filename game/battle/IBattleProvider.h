#pragma once
#include <vector>

#include "base/reactive/ReactiveProperty.h"
#include "game/balance/EnemyShip.h"
#include "game/balance/RewardItem.h"

namespace varnholt {

// The battles of one mode, level by level from 1, and how many of them are won. A map shows them in areas.
class IBattleProvider {
 public:
  virtual ~IBattleProvider() = default;
  virtual const std::vector<EnemyShip>& GetEnemyShips(std::int32_t level) const = 0;  // slot by slot
  virtual std::int32_t GetMaxPlayerShipAmount(std::int32_t level) const = 0;
  virtual const std::vector<RewardItem>& GetReward(std::int32_t level) const = 0;  // for winning it now
  virtual std::int32_t GetMaxLevel() const = 0;

  virtual std::int32_t MaxArea() const = 0;
  virtual std::int32_t CurrentPossibleArea() const = 0;  // of the current level
  virtual std::int32_t GetAreaForLevel(std::int32_t level) const = 0;

  virtual const IReadOnlyReactiveProperty<std::int32_t>& CurrentLevel() const = 0;  // all below are won
  virtual const IReadOnlyReactiveProperty<bool>& AllBattlesComplete() const = 0;
  virtual void BattleFinished(std::int32_t level) = 0;  // it was won
};

}  // namespace varnholt
