#pragma once
#include <cstdint>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// The types of ship that can be built.
struct ShipBlueprintSavegame {
  std::vector<std::int32_t> UnlockedShipBlueprints;
  void Tell(Fields& f) { f("UnlockedShipBlueprints", UnlockedShipBlueprints); }
};

}  // namespace varnholt
