#include "game/fleet/ShipModel.h"

#include <algorithm>

namespace varnholt {

ShipModel::ShipModel(ShipPersistence& ship, IDisposer& life, const Surroundings& around)
    : Ship(ship),
      Level(life, ship, around.Cash, around.Data),
      Stats(ship, Level, around.Data, around.Performance),
      Route(life, Stats, ship.Route(), around.Cash, around.Statistics, around.Boosts, around.Frames,
            around.Dispatcher),
      State(life, ship, Route, around.Frames),
      _around(around) {}

void ShipModel::Sell() {
  _onSellShip.OnNext();
  const auto& parts = _around.Parts.GetShipParts(ShipType());
  parts.Set(parts.Value() + _around.Data.GetBuyCost(ShipType()));
  ToInventory();
  if (_around.Captains.GetAssignedCaptain(Id())) _around.Captains.RemoveAssignment(std::string_view(Id()));
  _around.Ships.DeletePersistence(Ship);
}

void ShipModel::ToInventory() {
  for (const auto& dock : _around.Docks.DocksPool())
    if (dock->DockedShipId().Value() == Id()) dock->DockedShipId().Set("");
  Ship.ShipLocation().Set(ShipLocation::Inventory);  // first, or an automated ship would sail once more
  Route.Cancel();
}

void ShipModel::ToDock() {
  _around.Docks.GetFirstAvailableDockFor(_around.Data.GetShipSizeType(ShipType())).DockedShipId().Set(Id());
  Ship.ShipLocation().Set(ShipLocation::Docked);
  if (Level.Level().Value() >= ShipsData::RouteAutomationUnlocksAtLevel) Ship.IsAutomated().Set(true);
}

}  // namespace varnholt
