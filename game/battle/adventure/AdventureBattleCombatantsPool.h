#pragma once
#include "base/random/IRandomRangeProvider.h"
#include "game/battle/adventure/AdventureBattlePersistence.h"
#include "game/fleet/ShipsPoolPersistence.h"

namespace varnholt {

// What the adventure has done to the player's ships. Asking for a ship without a record makes one.
class AdventureBattleCombatantsPool {
 public:
  AdventureBattleCombatantsPool(AdventureBattlePersistence& adventure, const ShipsPoolPersistence& fleet,
                                const ShipsData& shipTable, IRandomRangeProvider& luck)
      : _adventure(adventure), _fleet(fleet), _shipTable(shipTable), _luck(luck) {}

  AdventureCombatantPersistence& GetCombatantPersistence(const std::string& shipId);
  double GetHealthDeviation(const std::string& shipId) {
    return GetCombatantPersistence(shipId).HealthDeviation().Value();
  }
  bool IsCombatantDead(const std::string& shipId) { return GetCombatantPersistence(shipId).IsDead().Value(); }
  void PersistHealthDeviation(const std::string& shipId, double deviation, bool isDead);

  // Mends each ship by such a share of her own full health. Who has sunk stays sunk.
  void HealAllShipsPercentageOnBaseValue(double percent);
  void ResurrectRandom();  // one of those who have sunk

 private:
  AdventureBattlePersistence& _adventure;
  const ShipsPoolPersistence& _fleet;
  const ShipsData& _shipTable;
  IRandomRangeProvider& _luck;
};

}  // namespace varnholt
