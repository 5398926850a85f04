#pragma once
#include <algorithm>

#include "base/logging/IMVPLogger.h"
#include "base/reactive/ReactiveCollection.h"
#include "game/fleet/ShipsData.h"
#include "game/fleet/shipyard/ShipBlueprintSavegame.h"

namespace varnholt {

// The types of ship that the player knows how to build. None is ever forgotten.
class ShipBlueprintPersistence {
 public:
  ShipBlueprintPersistence(ShipBlueprintSavegame& savegame, const ShipsData& shipTable, IMVPLogger& log)
      : _savegame(savegame), _log(log) {
    // An island may come from a phone with a newer game, which will find its own blueprints again.
    for (const std::int32_t type : savegame.UnlockedShipBlueprints)
      if (std::ranges::count(shipTable.ShipTypesAvailable(), type) > 0) _unlocked.Add(type);
  }

  const ReactiveCollection<std::int32_t>& UnlockedBlueprints() const { return _unlocked; }
  void AddBlueprint(std::int32_t shipType) {
    if (_unlocked.Contains(shipType)) {
      _log.Error("Blueprint of shipType added was already present", shipType);
      return;
    }
    _savegame.UnlockedShipBlueprints.push_back(shipType);
    _unlocked.Add(shipType);
  }

 private:
  ShipBlueprintSavegame& _savegame;
  IMVPLogger& _log;
  ReactiveCollection<std::int32_t> _unlocked;
};

}  // namespace varnholt
