#pragma once
#include "base/collections/LazyValue.h"
#include "game/battle/IBattleProvider.h"
#include "game/battle/adventure/AdventureBattlePersistence.h"
#include "game/battle/combat/BattleGenerator.h"

namespace varnholt {

// The adventure's battles, which can only be fought in their order.
class AdventureBattleProvider final : public IBattleProvider {
 public:
  AdventureBattleProvider(IDisposer& life, const AdventureBattleData& adventureTable,
                          const BattleGenerator& generator, AdventureBattlePersistence& adventure)
      : _adventureTable(adventureTable),
        _adventure(adventure),
        _enemies([&adventureTable, &generator](const LevelOfEvolution& battle) {
          return generator.GenerateEnemyShips(
              adventureTable.GetBattleGenerationSettings(battle.first, battle.second));
        }),
        _allBattlesComplete(ToProperty(
            adventure.CurrentLevel().Select([this](std::int32_t level) { return level > GetMaxLevel(); }),
            life)) {}

  const std::vector<EnemyShip>& GetEnemyShips(std::int32_t level) const override {
    return _enemies[{level, _adventure.CurrentEvolution().Value()}];
  }
  std::int32_t GetMaxPlayerShipAmount(std::int32_t) const override { return 5; }
  const std::vector<RewardItem>& GetReward(std::int32_t level) const override {
    return _adventureTable.GetReward(level);
  }
  std::int32_t GetMaxLevel() const override { return _adventureTable.BattlesPerAdventure(); }

  std::int32_t MaxArea() const override { return 1; }
  std::int32_t CurrentPossibleArea() const override { return 0; }
  std::int32_t GetAreaForLevel(std::int32_t) const override { return 0; }

  const IReadOnlyReactiveProperty<std::int32_t>& CurrentLevel() const override {
    return _adventure.CurrentLevel();
  }
  const IReadOnlyReactiveProperty<bool>& AllBattlesComplete() const override { return _allBattlesComplete; }
  void BattleFinished(std::int32_t level) override {
    if (level != CurrentLevel().Value())
      throw std::logic_error("The adventure has gone on without this battle");
    _adventure.SetLevelComplete();
    _adventure.SetOwesFind(level < GetMaxLevel());
  }

 private:
  using LevelOfEvolution = std::pair<std::int32_t, std::int32_t>;
  const AdventureBattleData& _adventureTable;
  AdventureBattlePersistence& _adventure;
  const LazyDictionary<LevelOfEvolution, std::vector<EnemyShip>> _enemies;
  IReadOnlyReactiveProperty<bool> _allBattlesComplete;
};

}  // namespace varnholt
