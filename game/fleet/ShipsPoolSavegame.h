#pragma once
#include <vector>

#include "base/records/Fields.h"
#include "game/fleet/ShipSavegame.h"

namespace varnholt {

// The fleet, in the order in which the ships joined it.
struct ShipsPoolSavegame {
  std::vector<ShipSavegame> ShipSavegames;
  void Tell(Fields& f) { f("ShipSavegames", ShipSavegames); }
};

}  // namespace varnholt
