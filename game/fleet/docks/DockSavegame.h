#pragma once
#include <cstdint>
#include <string>

#include "base/records/Fields.h"

namespace varnholt {

// A dock and the ship that lies in it.
struct DockSavegame {
  std::int32_t DockSize = 0;
  std::string DockedShipId;
  void Tell(Fields& f) {
    f("DockSize", DockSize);
    f("DockedShipId", DockedShipId);
  }
};

}  // namespace varnholt
