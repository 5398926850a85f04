#include "game/battle/BattleShipSelectionModel.h"

namespace varnholt {

BattleShipSelectionModel::BattleShipSelectionModel(const Surroundings& around) : _around(around) {
  for (std::int32_t slot = 1; slot <= kSlots; ++slot) _shipsSlots.Set(slot, "");
}

IBattleFormation& BattleShipSelectionModel::Formation() const {
  if (_around.Mode.SelectedBattleMode().Value() == BattleMode::Adventure) return _around.Adventure;
  return _around.Saga;
}

// Who was sold or has sunk since the last time stays away.
void BattleShipSelectionModel::Initialize() {
  const bool isAdventure = _around.Mode.SelectedBattleMode().Value() == BattleMode::Adventure;
  std::vector<std::string> formation = Formation().BattleFormation();
  for (std::string& ship : formation)
    if (!_around.Fleet.GetShipPersistence(ship) ||
        (isAdventure && _around.AdventureFleet.IsCombatantDead(ship)))
      ship.clear();
  Formation().SetBattleFormation(formation);

  std::int32_t slot = 0;
  for (const std::string& ship : formation)
    if (++slot <= kSlots && !ship.empty() && !_selectedShips.Contains(ship)) Place(ship, slot);
  bool someoneLeft = false;
  for (slot = _around.Battle.MaxPlayerShips() + 1; slot <= kSlots; ++slot) {
    if (In(slot).empty()) continue;
    Free(slot);
    someoneLeft = true;
  }
  if (someoneLeft) _selectedSlot.Set(FirstEmptySlot());
}

void BattleShipSelectionModel::Selected(const std::string& shipId) {
  if (_around.Battle.HasBegun()) return;  // the ships to choose from need a moment to leave the screen
  const std::int32_t slot = SlotOf(shipId);
  if (slot > 0) {
    Free(slot);
  } else if (FirstEmptySlot() > 0 && _selectedShips.Count() < _around.Battle.MaxPlayerShips()) {
    const std::int32_t wanted = _selectedSlot.Value();
    const std::string* const there = _shipsSlots.Find(wanted);
    Place(shipId, there && there->empty() ? wanted : FirstEmptySlot());
  } else {
    _around.Banners.ShowBanner(_around.Terms.Get("NoBattleSlotsFree"));
  }
  std::vector<std::string> formation;
  for (const auto& [number, ship] : _shipsSlots) formation.push_back(ship);
  Formation().SetBattleFormation(formation);
}

std::int32_t BattleShipSelectionModel::SlotOf(const std::string& shipId) const {
  for (const auto& [slot, ship] : _shipsSlots)
    if (ship == shipId) return slot;
  return 0;
}

void BattleShipSelectionModel::Place(const std::string& shipId, std::int32_t slot) {
  _around.Combatants.CreatePlayerShipBattleModel(shipId, slot);
  _shipsSlots.Set(slot, shipId);
  _selectedShips.Add(shipId);
  _selectedSlot.Set(FirstEmptySlot());
}

void BattleShipSelectionModel::Free(std::int32_t slot) {
  const std::string ship = In(slot);
  _shipsSlots.Set(slot, "");
  _selectedSlot.Set(slot);
  _around.Combatants.RemovePlayerShipBattleModel(ship);
  _selectedShips.Remove(ship);
}

}  // namespace varnholt
