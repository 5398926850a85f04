#pragma once
#include <list>

#include "base/records/Fields.h"
#include "game/fleet/ShipSavegame.h"

namespace varnholt {

// The fleet, in the order in which the ships joined it.
struct ShipsPoolSavegame {
  std::list<ShipSavegame> ShipSavegames;
  void Tell(Fields& f) { f("ShipSavegames", ShipSavegames); }
};

}  // namespace varnholt
