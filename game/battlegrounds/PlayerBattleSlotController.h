#pragma once
#include "game/battlegrounds/BattleShipController.h"
#include "game/battles/BattleModel.h"
#include "game/battles/BattleShipSelectionModel.h"

namespace varnholt {

// Shows the ship that was chosen for a place. Before the fight a tap on the place chooses it for the next
// one, and a tap on the ship takes her out.
class PlayerBattleSlotController {
 public:
  using Factory = varnholt::Factory<PlayerBattleSlotController(BattleSlotView& view)>;
  PlayerBattleSlotController(BattleSlotView& view, IDisposer& life, BattleShipSelectionModel& selection,
                             const BattleShipCombatantsPool& combatants, const BattleModel& battle,
                             const BattleShipController::Factory& makeShip);

 private:
  void SetContent(const std::string& shipId);  // empty: nobody
  void ShowColor();

  BattleSlotView& _view;
  CustomLifecycle _beforeFight;
  BattleShipSelectionModel& _selection;
  const BattleShipCombatantsPool& _combatants;
  const BattleShipController::Factory& _makeShip;
  std::shared_ptr<BattleShipController> _ship;
  std::string _shipId;
};

}  // namespace varnholt
