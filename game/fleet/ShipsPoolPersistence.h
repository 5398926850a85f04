#pragma once
#include <list>
#include <string_view>

#include "base/logging/IMVPLogger.h"
#include "game/fleet/DocksPoolSavegame.h"
#include "game/fleet/ShipPersistence.h"
#include "game/fleet/ShipsPoolSavegame.h"

namespace varnholt {

// The player's ships, in the order in which they joined the fleet.
class ShipsPoolPersistence {
 public:
  ShipsPoolPersistence(IDisposer& life, ShipsPoolSavegame& ships, const DocksPoolSavegame& docks,
                       Scheduler& scheduler, IMVPLogger& log);

  std::list<ShipPersistence>& ShipPool() { return _ships; }
  ShipPersistence* GetShipPersistence(std::string_view id);  // null when there is none

 private:
  std::list<ShipPersistence> _ships;
};

}  // namespace varnholt
