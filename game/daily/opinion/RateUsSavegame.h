#pragma once

#include "base/records/Fields.h"

namespace varnholt {

// Whether the player was asked for an opinion.
struct RateUsSavegame {
  bool HasSeenRateUsPanel = false;
  void Tell(Fields& f) { f("HasSeenRateUsPanel", HasSeenRateUsPanel); }
};

}  // namespace varnholt
