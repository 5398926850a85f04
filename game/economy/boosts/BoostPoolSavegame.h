#pragma once
#include <vector>

#include "base/records/Fields.h"
#include "game/economy/boosts/BoostSavegame.h"

namespace varnholt {

// All boosts that were bought, won or begun by a treasure.
struct BoostPoolSavegame {
  std::vector<BoostSavegame> BoostSavegames;
  void Tell(Fields& f) { f("BoostSavegames", BoostSavegames); }
};

}  // namespace varnholt
