#pragma once
#include "game/fleet/RouteModel.h"
#include "game/fleet/ShipPersistence.h"

namespace varnholt {

// Whether a ship lies in its dock or is at sea. An automated one sails again as soon as it is back.
class ShipStateModel {
 public:
  ShipStateModel(IDisposer& life, ShipPersistence& savedShip, RouteModel& route, Scheduler& time)
      : _savedShip(savedShip), _route(route) {
    route.InProgress().Subscribe(life, [this](bool sailing) {
      if (ShipState().Value() != ShipLocation::Inventory)
        _savedShip.ShipLocation().Set(sailing ? ShipLocation::Sailing : ShipLocation::Docked);
    });
    CombineLatest(ShipState(), savedShip.IsAutomated(), route.InProgress(),
                  [](ShipLocation location, bool automated, bool sailing) {
                    return location == ShipLocation::Docked && automated && !sailing;
                  })
        .IfTrue()
        .Subscribe(life, [this, &life, &time] { time.NextFrame(life, [this] { StartRoute(); }); });
  }

  const IReadOnlyReactiveProperty<ShipLocation>& ShipState() const { return _savedShip.ShipLocation(); }
  void StartRoute() {
    if (!_route.InProgress().Value() && ShipState().Value() != ShipLocation::Inventory) _route.Start();
  }

 private:
  ShipPersistence& _savedShip;
  RouteModel& _route;
};

}  // namespace varnholt
