#pragma once
#include <algorithm>

#include "base/collections/LazyValue.h"
#include "game/balance/SagaBattlesData.h"
#include "game/battle/IBattleProvider.h"
#include "game/battle/combat/BattleGenerator.h"
#include "game/battle/saga/SagaBattlesPersistence.h"

namespace varnholt {

// A hundred battles, one after the other. Whoever was beaten can be fought again for less.
class SagaBattleProvider final : public IBattleProvider {
 public:
  static constexpr std::int32_t kBattlesPerArea = 25;
  SagaBattleProvider(IDisposer& life, const SagaBattlesData& sagaTable, const BattleGenerator& generator,
                     SagaBattlesPersistence& saga)
      : _sagaTable(sagaTable),
        _saga(saga),
        _enemies([&sagaTable, &generator](std::int32_t level) {
          return generator.GenerateEnemyShips(sagaTable.GetBattleGenerationSettings(level));
        }),
        _allBattlesComplete(ToProperty(
            saga.CurrentLevel().Select([this](std::int32_t level) { return level > GetMaxLevel(); }), life)) {
  }

  const std::vector<EnemyShip>& GetEnemyShips(std::int32_t level) const override { return _enemies[level]; }
  std::int32_t GetMaxPlayerShipAmount(std::int32_t level) const override {
    return _sagaTable.GetMaxPlayerShipAmount(level);
  }
  const std::vector<RewardItem>& GetReward(std::int32_t level) const override {
    return level < CurrentLevel().Value() ? _sagaTable.GetReplayReward(level) : _sagaTable.GetReward(level);
  }
  std::int32_t GetMaxLevel() const override { return _sagaTable.GetMaxLevel(); }

  std::int32_t MaxArea() const override { return GetMaxLevel() / kBattlesPerArea - 1; }
  std::int32_t CurrentPossibleArea() const override { return GetAreaForLevel(CurrentLevel().Value()); }
  std::int32_t GetAreaForLevel(std::int32_t level) const override {
    return std::min((level - 1) / kBattlesPerArea, MaxArea());
  }

  const IReadOnlyReactiveProperty<std::int32_t>& CurrentLevel() const override {
    return _saga.CurrentLevel();
  }
  const IReadOnlyReactiveProperty<bool>& AllBattlesComplete() const override { return _allBattlesComplete; }
  void BattleFinished(std::int32_t level) override {
    if (level == CurrentLevel().Value()) _saga.SetLevelComplete();
  }

 private:
  const SagaBattlesData& _sagaTable;
  SagaBattlesPersistence& _saga;
  const LazyDictionary<std::int32_t, std::vector<EnemyShip>> _enemies;
  IReadOnlyReactiveProperty<bool> _allBattlesComplete;
};

}  // namespace varnholt
