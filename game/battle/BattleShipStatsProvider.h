#pragma once
#include "base/container/Serves.h"
#include "game/battle/IBattleModeSelectionModel.h"
#include "game/battle/adventure/AdventureBonusCollectibleEffectModel.h"

namespace varnholt {

// How strong the player's ships fight: in the adventure what was found there helps them.
class BattleShipStatsProvider final : public IBattleShipStatsProvider {
 public:
  BattleShipStatsProvider(const ShipsData& shipTable, const AdventureBonusCollectibleEffectModel& finds,
                          const IBattleModeSelectionModel& mode)
      : _shipTable(shipTable), _finds(finds), _mode(mode) {}

  double GetHealth(std::int32_t shipType, std::int32_t level, bool forEnemy) const override {
    return _shipTable.GetHealth(shipType, level, forEnemy) *
           Modifier(AdventureCollectibleStatType::MaxHealth);
  }
  double GetDamage(std::int32_t shipType, std::int32_t level, bool forEnemy) const override {
    return _shipTable.GetDamage(shipType, level, forEnemy) * Modifier(AdventureCollectibleStatType::Damage);
  }
  double GetAttackFrequencyInSeconds(std::int32_t shipType, std::int32_t level,
                                     bool forEnemy) const override {
    return _shipTable.GetAttackFrequencyInSeconds(shipType, level, forEnemy) /
           Modifier(AdventureCollectibleStatType::ReloadSpeed);
  }
  double GetDps(std::int32_t shipType, std::int32_t level, bool forEnemy) const override {
    return GetDamage(shipType, level, forEnemy) / GetAttackFrequencyInSeconds(shipType, level, forEnemy);
  }

 private:
  double Modifier(AdventureCollectibleStatType stat) const {
    return _mode.SelectedBattleMode().Value() == BattleMode::Adventure ? _finds.GetStatModifier(stat) : 1;
  }

  const ShipsData& _shipTable;
  const AdventureBonusCollectibleEffectModel& _finds;
  const IBattleModeSelectionModel& _mode;
};

}  // namespace varnholt
