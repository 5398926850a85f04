#pragma once
#include <list>

#include "base/records/Fields.h"
#include "game/economy/boosts/BoostCardSavegame.h"

namespace varnholt {

// All treasures the player has.
struct BoostCardsPoolSavegame {
  std::list<BoostCardSavegame> BoostCardSavegames;
  void Tell(Fields& f) { f("BoostCardSavegames", BoostCardSavegames); }
};

}  // namespace varnholt
