#pragma once
#include <cstdint>
#include <map>
#include <string>

#include "engine/views/ViewLoader.h"
#include "game/fleet/ships/ShipSprites.h"

namespace varnholt {

class ImportEntityProvider;

// How each type of ship looks. Its pictures are called as its name in the table; a missing one stops the game
// at its start.
class ShipSpritesConfig {
 public:
  ShipSpritesConfig(const ViewLoader& loader, const ImportEntityProvider& tables);
  const ShipSprites& GetShipVisual(std::int32_t shipType) const { return _ships.at(shipType); }

 private:
  std::map<std::int32_t, ShipSprites> _ships;
};

}  // namespace varnholt
