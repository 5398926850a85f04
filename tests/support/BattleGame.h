#pragma once
#include "game/battle/BattleModel.h"
#include "game/battle/BattleShipSelectionModel.h"
#include "game/battle/IShipBattlesLauncher.h"
#include "tests/support/FleetGame.h"

namespace varnholt {

// The fleet goes into battle, with the real rules and nobody who looks on.
class BattleGame : public FleetGame {
 protected:
  std::string AddShip(std::int32_t type, std::int32_t level) {
    ShipPersistence& ship = Get<ShipsPoolPersistence>().AddShip(type, ShipDeliveryLocation::Inventory);
    ship.Level().Set(level);
    return ship.Id();
  }
  void Hire(std::int32_t captain, const std::string& ship) {
    Get<CaptainsPool>().GetCaptain(captain).AddCards(1);
    Get<CaptainAssignmentsPersistence>().AddAssignment(captain, ship);
  }

  void Launch() { Get<IShipBattlesLauncher>().Launch(); }
  void Select(const std::string& ship) { InBattle<BattleShipSelectionModel>().Selected(ship); }
  CombatantModel& Combatant(const std::string& ship) {
    return InBattle<BattleShipCombatantsPool>().GetPlayerShipBattleModel(ship).Combatant();
  }
  void Fight() {  // to its end, and a moment longer
    InBattle<BattleModel>().StartBattle();
    while (!InBattle<varnholt::Fight>().IsOver()) Play(1);
    Play(10);
  }
};

}  // namespace varnholt
