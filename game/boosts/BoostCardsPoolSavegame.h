#pragma once
#include <vector>

#include "base/records/Fields.h"
#include "game/boosts/BoostCardSavegame.h"

namespace varnholt {

// All boost cards the player has.
struct BoostCardsPoolSavegame {
  std::vector<BoostCardSavegame> BoostCardSavegames;
  void Tell(Fields& f) { f("BoostCardSavegames", BoostCardSavegames); }
};

}  // namespace varnholt
