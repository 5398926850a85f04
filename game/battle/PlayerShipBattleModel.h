#pragma once
#include "base/container/Factory.h"
#include "game/battle/BattleShipStatsProvider.h"
#include "game/battle/combat/Fight.h"
#include "game/fleet/captains/CaptainsPool.h"

namespace varnholt {

// One of the player's ships in battle. Whoever becomes her captain before the fight goes along; in the
// adventure she keeps her damage from battle to battle.
class PlayerShipBattleModel {
 public:
  using Factory = varnholt::Factory<PlayerShipBattleModel(const ShipPersistence& ship, std::int32_t slot)>;
  struct Surroundings {
    varnholt::Fight& Fight;
    const BattleShipStatsProvider& Stats;
    const CaptainAssignmentsPersistence& Assignments;
    const CaptainsPool& Captains;
    const IBattleModeSelectionModel& Mode;
    AdventureBattleCombatantsPool& AdventureFleet;
  };
  PlayerShipBattleModel(const ShipPersistence& savedShip, std::int32_t slot, IDisposer& life,
                        const Surroundings& around);

  const std::string& Id() const { return _id; }
  CombatantModel& Combatant() const { return _combatant; }
  void PersistHealth();  // for the next battles of the adventure

 private:
  std::optional<CombatantCaptainDto> Captain() const;
  void BringDamage();
  void SetDeviation(double deviation);
  bool IsAdventure() const { return _around.Mode.SelectedBattleMode().Value() == BattleMode::Adventure; }

  IDisposer& _life;
  const Surroundings& _around;
  const std::string _id;
  CombatantModel& _combatant;
};

}  // namespace varnholt
