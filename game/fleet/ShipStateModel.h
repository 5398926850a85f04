#pragma once
#include "game/fleet/RouteModel.h"
#include "game/fleet/ShipPersistence.h"

namespace varnholt {

// Whether a ship lies in its dock or is at sea. An automated one sails again as soon as it is back.
class ShipStateModel {
 public:
  ShipStateModel(IDisposer& life, ShipPersistence& ship, RouteModel& route, Scheduler& scheduler)
      : _ship(ship), _route(route) {
    route.InProgress().Subscribe(life, [this](bool sailing) {
      if (ShipState().Value() != ShipLocation::Inventory)
        _ship.ShipLocation().Set(sailing ? ShipLocation::Sailing : ShipLocation::Docked);
    });
    CombineLatest(ShipState(), ship.IsAutomated(), route.InProgress(),
                  [](ShipLocation location, bool automated, bool sailing) {
                    return location == ShipLocation::Docked && automated && !sailing;
                  })
        .IfTrue()
        .Subscribe(life, [this, &life, &scheduler] { scheduler.NextFrame(life, [this] { StartRoute(); }); });
  }

  const IReadOnlyReactiveProperty<ShipLocation>& ShipState() const { return _ship.ShipLocation(); }
  void StartRoute() {
    if (!_route.InProgress().Value() && ShipState().Value() != ShipLocation::Inventory) _route.Start();
  }

 private:
  ShipPersistence& _ship;
  RouteModel& _route;
};

}  // namespace varnholt
