#pragma once
#include "base/container/Factory.h"
#include "game/fleet/ShipStateModel.h"

namespace varnholt {

// A ship of the player's: its record and the rules it lives by.
struct ShipModel {
  using Factory = varnholt::Factory<ShipModel(ShipPersistence& ship)>;
  ShipModel(ShipPersistence& ship, IDisposer& life, const ShipsData& ships, CashPersistence& cash,
            StatisticsPersistence& statistics, Scheduler& scheduler, const IDispatcher& dispatcher)
      : Ship(ship),
        Level(life, ship, cash, ships),
        Stats(ship, Level, ships),
        Route(life, Stats, ship.Route(), cash, statistics, scheduler, dispatcher),
        State(life, ship, Route, scheduler) {}

  ShipPersistence& Ship;
  ShipLevelModel Level;
  ShipStatsModel Stats;
  RouteModel Route;
  ShipStateModel State;
};

}  // namespace varnholt
