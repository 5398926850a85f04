#pragma once
#include <list>

#include "base/records/Fields.h"
#include "game/fleet/docks/DockSavegame.h"

namespace varnholt {

// The docks, in the order in which they were bought.
struct DocksPoolSavegame {
  std::list<DockSavegame> DockSavegames;
  void Tell(Fields& f) { f("DockSavegames", DockSavegames); }
};

}  // namespace varnholt
