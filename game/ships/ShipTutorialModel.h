#pragma once
#include "game/economy/StatisticsPersistence.h"
#include "game/fleet/ShipModel.h"

namespace varnholt {

// Tells a newcomer what to do with the first ship.
class ShipTutorialModel {
 public:
  ShipTutorialModel(IDisposer& life, const ShipModel& ship, const ShipsPoolPersistence& ships,
                    const StatisticsPersistence& statistics)
      : _shouldDisplayHint(ToProperty(
            CombineLatest(ships.ShipsCount(), ship.IsAutomated(),
                          [](std::int32_t count, bool automated) { return count < 2 && !automated; }),
            life)),
        _shouldDisplayTutorial(ToProperty(
            statistics.SailTimesLifetime().Select([](double times) { return times == 0; }), life)) {}

  // The only ship shines while it waits,
  const IReadOnlyReactiveProperty<bool>& ShouldDisplayHint() const { return _shouldDisplayHint; }
  // and until one has sailed, a finger shows where to tap.
  const IReadOnlyReactiveProperty<bool>& ShouldDisplayTutorialOnFirstShip() const {
    return _shouldDisplayTutorial;
  }

 private:
  IReadOnlyReactiveProperty<bool> _shouldDisplayHint, _shouldDisplayTutorial;
};

}  // namespace varnholt
