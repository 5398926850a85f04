#pragma once
#include "base/container/Factory.h"
#include "game/economy/ShipPartsPersistence.h"
#include "game/fleet/ShipStateModel.h"
#include "game/fleet/ShipsPoolPersistence.h"

namespace varnholt {

// A ship of the player's: its record, the rules it lives by, and where it can go. The callback in which it is
// sold may still use it.
struct ShipModel {
  using Factory = varnholt::Factory<ShipModel(ShipPersistence& ship)>;
  struct Surroundings {
    const ShipsData& ShipTable;
    ShipsPoolPersistence& Fleet;
    DocksPoolPersistence& OwnDocks;
    CashPersistence& Cash;
    ShipPartsPersistence& Parts;
    StatisticsPersistence& Statistics;
    const BoostPool& Boosts;
    const ShipPerformance& Performance;
    CaptainAssignmentsPersistence& Assignments;
    Scheduler& Time;
    const IDispatcher& Dispatcher;
  };
  ShipModel(ShipPersistence& savedShip, IDisposer& life, const Surroundings& around);

  const std::string& Id() const { return SavedShip.Id(); }
  std::int32_t ShipType() const { return SavedShip.ShipType(); }
  const IReadOnlyReactiveProperty<bool>& IsAutomated() const { return SavedShip.IsAutomated(); }
  const IReadOnlyReactiveProperty<ShipLocation>& Location() const { return SavedShip.ShipLocation(); }
  const Observable<Unit>& OnSellShip() const { return _onSellShip; }

  void Sell();         // for the parts it was built of
  void ToInventory();  // a trip under way is lost
  void ToDock();       // throws when none of its size is free
  void ToggleIsAutomated() { SavedShip.IsAutomated().Set(!SavedShip.IsAutomated().Value()); }

  ShipPersistence& SavedShip;
  ShipLevelModel Level;
  ShipStatsModel Stats;
  RouteModel Route;
  ShipStateModel State;

 private:
  const Surroundings& _around;
  Subject<Unit> _onSellShip;
};

}  // namespace varnholt
