#pragma once
#include "game/economy/boosts/BoostPool.h"
#include "game/fleet/ShipPerformance.h"
#include "game/fleet/ShipsPoolPersistence.h"

namespace varnholt {

// What the fleet earns in a second by itself: only automated ships count, in port or at sea.
class FleetProductionModel {
 public:
  FleetProductionModel(IDisposer& life, const ShipsPoolPersistence& fleet, const ShipPerformance& performance,
                       const CaptainsPool& captains, const CaptainAssignmentsPersistence& assignments,
                       const BoostPool& boosts);

  const IReadOnlyReactiveProperty<double>& Production() const { return _production; }  // with all boosts
  const IReadOnlyReactiveProperty<double>& BaseProduction() const { return _base; }    // without them

 private:
  void Count();

  const ShipsPoolPersistence& _fleet;
  const ShipPerformance& _performance;
  ReactiveProperty<double> _base;
  IReadOnlyReactiveProperty<double> _production;
};

}  // namespace varnholt
