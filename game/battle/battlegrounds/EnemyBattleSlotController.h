#pragma once
#include "game/battle/BattleShipCombatantsPool.h"
#include "game/battle/battlegrounds/BattleShipController.h"

namespace varnholt {

// Shows the enemy who holds a place, if there is one.
class EnemyBattleSlotController {
 public:
  using Factory = varnholt::Factory<EnemyBattleSlotController(BattleSlotView& view)>;
  EnemyBattleSlotController(BattleSlotView& view, IDisposer& life, const BattleShipCombatantsPool& combatants,
                            const Fight& fight, const BattleShipController::Factory& makeShip)
      : _view(view) {
    const auto slot = static_cast<std::size_t>(view.SlotNumber - 1);
    const bool isThere = slot < combatants.EnemyCombatants().size();
    view.SetVisible(isThere);
    view.SetSlotEmpty(!isThere);
    if (!isThere) return;
    _ship = makeShip(view.BattleShip, *combatants.EnemyCombatants()[slot]);
    view.SetRaider();
    view.SetSlotGridVisible(true);
    fight.BattleStarted().Subscribe(life, [this] { _view.SetSlotGridVisible(false); });
  }

 private:
  BattleSlotView& _view;
  std::shared_ptr<BattleShipController> _ship;
};

}  // namespace varnholt
