#include "game/battle/battlegrounds/PlayerBattleSlotController.h"

namespace varnholt {

PlayerBattleSlotController::PlayerBattleSlotController(BattleSlotView& view, IDisposer& life,
                                                       BattleShipSelectionModel& chosenShips,
                                                       const BattleShipCombatantsPool& combatants,
                                                       const BattleModel& battle,
                                                       const BattleShipController::Factory& makeShip)
    : _view(view),
      _beforeFight(life),
      _chosenShips(chosenShips),
      _combatants(combatants),
      _makeShip(makeShip) {
  const std::int32_t slot = view.SlotNumber;
  view.SetVisible(battle.MaxPlayerShips() >= slot);
  view.SetSlotGridVisible(true);
  SetContent(*chosenShips.SelectedShipsSlots().Find(slot));
  chosenShips.SelectedShipsSlots().ObserveReplace().Subscribe(life, [this, slot](const auto& change) {
    if (change.at == slot) SetContent(change.item);
  });
  chosenShips.SelectedSlot().Subscribe(life, [this] { ShowColor(); });
  view.SlotButton().OnClickAsObservable().Subscribe(_beforeFight,
                                                    [this, slot] { _chosenShips.SetSelectedSlot(slot); });
  view.ShipButton().OnClickAsObservable().Subscribe(_beforeFight,
                                                    [this] { _chosenShips.Selected(std::string(_shipId)); });
  battle.BattleStarted().Subscribe(life, [this] {
    _beforeFight.Reset();
    _view.SetSlotGridVisible(false);
  });
}

void PlayerBattleSlotController::SetContent(const std::string& shipId) {
  _ship.reset();
  _shipId = shipId;
  _view.SetSlotEmpty(shipId.empty());
  if (!shipId.empty())
    _ship = _makeShip(_view.BattleShip, _combatants.GetPlayerShipBattleModel(shipId).Combatant());
  ShowColor();
}

void PlayerBattleSlotController::ShowColor() {
  _view.SetSlotColor(_chosenShips.SelectedSlot().Value() == _view.SlotNumber, _ship != nullptr);
}

}  // namespace varnholt
