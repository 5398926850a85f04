#pragma once
#include <optional>

#include "game/fleet/ShipsPoolPersistence.h"
#include "game/fleet/docks/DocksModelPool.h"
#include "game/fleet/shipyard/AvailableShipsModel.h"
#include "game/rewards/chests/FirstTimeUserFlowChestsModel.h"

namespace varnholt {

// Knows whether the dock that is sold next would be of use.
class NextDockModel {
 public:
  struct Surroundings {
    const DocksModelPool& Docks;
    const DocksData& DockTable;
    const ShipsPoolPersistence& Fleet;
    const ShipsData& ShipTable;
    const AvailableShipsModel& Available;
    ShipPartsPersistence& Parts;
    const ShipBlueprintPersistence& Blueprints;
    const FirstTimeUserFlowChestsModel& FirstChests;
    const ShipPartsGatchaData& ChestTable;
  };
  NextDockModel(IDisposer& life, const Surroundings& around);

  // The best type of ship that could lie there. None: it would stay empty for now.
  const IReadOnlyReactiveProperty<std::optional<std::int32_t>>& Ship() const { return _ship; }

 private:
  std::optional<std::int32_t> FindShip() const;

  const Surroundings& _around;
  IReadOnlyReactiveProperty<std::optional<std::int32_t>> _ship;
};

}  // namespace varnholt
