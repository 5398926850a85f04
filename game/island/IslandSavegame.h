#pragma once
#include <cstdint>

#include "base/records/Fields.h"

namespace varnholt {

// How much of the island lies free of fog.
struct IslandSavegame {
  std::int32_t MaxUnlockedSection = 0;
  void Tell(Fields& f) { f("MaxUnlockedSection", MaxUnlockedSection); }
};

}  // namespace varnholt
