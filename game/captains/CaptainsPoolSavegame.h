#pragma once
#include <vector>

#include "base/records/Fields.h"
#include "game/captains/CaptainSavegame.h"

namespace varnholt {

// All captains the player has met.
struct CaptainsPoolSavegame {
  std::vector<CaptainSavegame> CaptainSavegames;
  void Tell(Fields& f) { f("CaptainSavegames", CaptainSavegames); }
};

}  // namespace varnholt
