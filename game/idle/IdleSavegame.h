#pragma once
#include <cstdint>
#include <vector>

#include "base/records/Fields.h"
#include "game/idle/RoutesCollectedData.h"

namespace varnholt {

// What was earned while the player was away and is not yet collected.
struct IdleSavegame {
  std::int64_t OfflineSeconds = 0;
  std::vector<RoutesCollectedData> UnclaimedIdleRoutes;
  void Tell(Fields& f) {
    f("OfflineSeconds", OfflineSeconds);
    f("UnclaimedIdleRoutes", UnclaimedIdleRoutes);
  }
};

}  // namespace varnholt
