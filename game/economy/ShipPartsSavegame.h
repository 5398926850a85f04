#pragma once
#include <cstdint>

#include "base/records/Fields.h"

namespace varnholt {

// Parts for one type of ship.
struct ShipPartsSavegame {
  std::int32_t ShipType = 0;
  std::int32_t ShipPartAmount = 0;
  void Tell(Fields& f) {
    f("ShipType", ShipType);
    f("ShipPartAmount", ShipPartAmount);
  }
};

}  // namespace varnholt
