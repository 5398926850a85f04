/*
 * Joins a ship's level, stats, route and state, and moves the ship between dock, inventory and
 * sale. Sell goes through ToInventory, so docks are cleared and the trip is cancelled before the
 * record goes.
 */
#include "game/fleet/ShipModel.h"

#include <algorithm>

namespace varnholt {

ShipModel::ShipModel(ShipPersistence& savedShip, IDisposer& life, const Surroundings& around)
    : SavedShip(savedShip),
      Level(life, savedShip, around.Cash, around.ShipTable),
      Stats(savedShip, Level, around.ShipTable, around.Performance),
      Route(life, Stats, savedShip.Route(), around.Cash, around.Statistics, around.Boosts, around.Time,
            around.Dispatcher),
      State(life, savedShip, Route, around.Time),
      _around(around) {}

void ShipModel::Sell() {
  _onSellShip.OnNext();
  const auto& parts = _around.Parts.GetShipParts(ShipType());
  parts.Set(parts.Value() + _around.ShipTable.GetBuyCost(ShipType()));
  ToInventory();
  if (_around.Assignments.GetAssignedCaptain(Id()))
    _around.Assignments.RemoveAssignment(std::string_view(Id()));
  // Stays last: when the record leaves the fleet, ShipModelPool drops this model.
  _around.Fleet.DeletePersistence(SavedShip);
}

void ShipModel::ToInventory() {
  for (const auto& dock : _around.OwnDocks.DocksPool())
    if (dock->DockedShipId().Value() == Id()) dock->DockedShipId().Set("");
  SavedShip.ShipLocation().Set(ShipLocation::Inventory);  // first, or an automated ship would sail once more
  Route.Cancel();
}

void ShipModel::ToDock() {
  // Comes first, since it throws when no dock is free and the ship must then still count as
  // stored.
  _around.OwnDocks.GetFirstAvailableDockFor(_around.ShipTable.GetShipSizeType(ShipType()))
      .DockedShipId()
      .Set(Id());
  SavedShip.ShipLocation().Set(ShipLocation::Docked);
  // Only ever switches automation on; below that level the setting stays as it was.
  if (Level.Level().Value() >= ShipsData::RouteAutomationUnlocksAtLevel) SavedShip.IsAutomated().Set(true);
}

}  // namespace varnholt
