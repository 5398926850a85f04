#pragma once
#include <list>

#include "base/records/Fields.h"
#include "game/economy/ShipPartsSavegame.h"

namespace varnholt {

// All parts that wait to become ships.
struct ShipPartsPoolSavegame {
  std::list<ShipPartsSavegame> ShipPartSavegames;
  void Tell(Fields& f) { f("ShipPartSavegames", ShipPartSavegames); }
};

}  // namespace varnholt
