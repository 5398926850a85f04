#include "game/fleet/ShipsPoolPersistence.h"

#include <algorithm>

namespace varnholt {

ShipsPoolPersistence::ShipsPoolPersistence(IDisposer& life, ShipsPoolSavegame& ships,
                                           const DocksPoolSavegame& docks, Scheduler& scheduler,
                                           IMVPLogger& log) {
  for (ShipSavegame& ship : ships.ShipSavegames) {
    const bool hasDock = std::ranges::count(docks.DockSavegames, ship.Id, &DockSavegame::DockedShipId) > 0;
    if (!hasDock && ship.ShipLocation != ShipLocation::Inventory) {
      ship.ShipLocation = ShipLocation::Inventory;
      log.Error("Ship Moved To Inventory fail safe.");
    }
    _ships.emplace_back(life, ship, scheduler);
  }
}

ShipPersistence* ShipsPoolPersistence::GetShipPersistence(std::string_view id) {
  const auto ship = std::ranges::find(_ships, id, &ShipPersistence::Id);
  return ship == _ships.end() ? nullptr : &*ship;
}

}  // namespace varnholt
