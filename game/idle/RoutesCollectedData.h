#pragma once
#include <cstdint>

#include "base/records/Fields.h"

namespace varnholt {

// What one ship has earned while the player was away.
struct RoutesCollectedData {
  std::int32_t RouteId = 0;
  std::int64_t RouteTimes = 0;
  double TotalCash = 0;
  std::int32_t ShipType = 0;
  void Tell(Fields& f) {
    f("RouteId", RouteId);
    f("RouteTimes", RouteTimes);
    f("TotalCash", TotalCash);
    f("ShipType", ShipType);
  }
};

}  // namespace varnholt
