#pragma once
#include <list>

#include "base/records/Fields.h"
#include "game/fleet/captains/CaptainSavegame.h"

namespace varnholt {

// All captains, hired or not yet.
struct CaptainsPoolSavegame {
  std::list<CaptainSavegame> CaptainSavegames;
  void Tell(Fields& f) { f("CaptainSavegames", CaptainSavegames); }
};

}  // namespace varnholt
