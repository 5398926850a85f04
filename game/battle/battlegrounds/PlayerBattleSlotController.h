#pragma once
#include "game/battle/BattleModel.h"
#include "game/battle/BattleShipSelectionModel.h"
#include "game/battle/battlegrounds/BattleShipController.h"

namespace varnholt {

// Shows the ship that was chosen for a place. Before the fight a tap on the place chooses it for the next
// one, and a tap on the ship takes her out.
class PlayerBattleSlotController {
 public:
  using Factory = varnholt::Factory<PlayerBattleSlotController(BattleSlotView& view)>;
  PlayerBattleSlotController(BattleSlotView& view, IDisposer& life, BattleShipSelectionModel& chosenShips,
                             const BattleShipCombatantsPool& combatants, const BattleModel& battle,
                             const BattleShipController::Factory& makeShip);

 private:
  void SetContent(const std::string& shipId);  // empty: nobody
  void ShowColor();

  BattleSlotView& _view;
  CustomLifecycle _beforeFight;
  BattleShipSelectionModel& _chosenShips;
  const BattleShipCombatantsPool& _combatants;
  const BattleShipController::Factory& _makeShip;
  std::shared_ptr<BattleShipController> _ship;
  std::string _shipId;
};

}  // namespace varnholt
