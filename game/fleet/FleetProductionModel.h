#pragma once
#include "game/boosts/BoostPool.h"
#include "game/captains/CaptainsOnBoard.h"
#include "game/fleet/ShipsPoolPersistence.h"

namespace varnholt {

// What the fleet earns in a second by itself: only automated ships count, in port or at sea.
class FleetProductionModel {
 public:
  FleetProductionModel(IDisposer& life, const ShipsPoolPersistence& ships, const ShipsData& data,
                       const CaptainsPool& captains, const CaptainAssignmentsPersistence& assignments,
                       const CaptainsOnBoard& onBoard, const BoostPool& boosts);

  const IReadOnlyReactiveProperty<double>& Production() const { return _production; }  // with all boosts
  const IReadOnlyReactiveProperty<double>& BaseProduction() const { return _base; }    // without them

 private:
  void Count();

  const ShipsPoolPersistence& _ships;
  const ShipsData& _data;
  const CaptainsOnBoard& _onBoard;
  ReactiveProperty<double> _base;
  IReadOnlyReactiveProperty<double> _production;
};

}  // namespace varnholt
