#include "game/fleet/ShipModel.h"

#include <algorithm>

namespace varnholt {

ShipModel::ShipModel(ShipPersistence& ship, IDisposer& life, const ShipsData& ships,
                     const CaptainsOnBoard& captains, CashPersistence& cash,
                     StatisticsPersistence& statistics, Scheduler& scheduler, const IDispatcher& dispatcher,
                     const BoostPool& boosts, Harbour& harbour)
    : Ship(ship),
      Level(life, ship, cash, ships),
      Stats(ship, Level, ships, captains),
      Route(life, Stats, ship.Route(), cash, statistics, boosts, scheduler, dispatcher),
      State(life, ship, Route, scheduler),
      _harbour(harbour) {}

void ShipModel::Sell() {
  _onSellShip.OnNext();
  const auto& parts = _harbour.Parts.GetShipParts(ShipType());
  parts.Set(parts.Value() + _harbour.Data.GetBuyCost(ShipType()));
  ToInventory();
  if (_harbour.Captains.GetAssignedCaptain(Id())) _harbour.Captains.RemoveAssignment(std::string_view(Id()));
  _harbour.Ships.DeletePersistence(Ship);
}

void ShipModel::ToInventory() {
  for (const auto& dock : _harbour.Docks.DocksPool())
    if (dock->DockedShipId().Value() == Id()) dock->DockedShipId().Set("");
  Ship.ShipLocation().Set(ShipLocation::Inventory);  // first, or an automated ship would sail once more
  Route.Cancel();
}

void ShipModel::ToDock() {
  _harbour.Docks.GetFirstAvailableDockFor(_harbour.Data.GetShipSizeType(ShipType())).DockedShipId().Set(Id());
  Ship.ShipLocation().Set(ShipLocation::Docked);
  if (Level.Level().Value() >= ShipsData::RouteAutomationUnlocksAtLevel) Ship.IsAutomated().Set(true);
}

}  // namespace varnholt
