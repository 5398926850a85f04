#pragma once
#include <vector>

#include "base/records/Fields.h"
#include "game/shipyard/ShipPartsSavegame.h"

namespace varnholt {

// All parts that wait to become ships.
struct ShipPartsPoolSavegame {
  std::vector<ShipPartsSavegame> ShipPartSavegames;
  void Tell(Fields& f) { f("ShipPartSavegames", ShipPartSavegames); }
};

}  // namespace varnholt
