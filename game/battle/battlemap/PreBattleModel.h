#pragma once
#include "game/balance/BattleShipConfig.h"
#include "game/battle/BattleLevelSelectionModel.h"
#include "game/battle/BattleProviderSelectionModel.h"
#include "game/economy/EnergyPersistence.h"

namespace varnholt {

// The level that the player looks at, and whether there is energy to fight there.
class PreBattleModel {
 public:
  PreBattleModel(IDisposer& life, const BattleLevelSelectionModel& level,
                 const BattleProviderSelectionModel& battles, const EnergyPersistence& energy,
                 const BattleShipConfig& config)
      : _level(level),
        _battles(battles),
        _config(config),
        _canStart(ToProperty(
            energy.Amount().Select([this](double amount) { return amount >= _config.BattleEnergyCost; }),
            life)) {}

  std::int32_t SelectedLevel() const { return _level.SelectedLevel().Value(); }
  const std::vector<RewardItem>& Rewards() const { return Battles().GetReward(SelectedLevel()); }
  const std::vector<EnemyShip>& Enemies() const { return Battles().GetEnemyShips(SelectedLevel()); }
  bool IsReplaying() const { return SelectedLevel() < Battles().CurrentLevel().Value(); }

  std::int32_t EnergyCost() const { return _config.BattleEnergyCost; }
  const IReadOnlyReactiveProperty<bool>& CanStart() const { return _canStart; }

 private:
  const IBattleProvider& Battles() const { return _battles.SelectedBattleProvider(); }

  const BattleLevelSelectionModel& _level;
  const BattleProviderSelectionModel& _battles;
  const BattleShipConfig& _config;
  IReadOnlyReactiveProperty<bool> _canStart;
};

}  // namespace varnholt
