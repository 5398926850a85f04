/*
 * Lists the missions with their claim flag; goals, rewards and bundles stand in other tables and
 * refer here by MissionId.
 */
#pragma once
#include <cstdint>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// All missions.
struct MissionsEntity {
  static constexpr const char* kTable = "Missions";
  struct Param {
    std::int32_t MissionId = 0;
    bool AutoClaim = false;
    void Tell(Fields& f) {
      f("MissionId", MissionId);
      f("AutoClaim", AutoClaim);
    }
  };
  std::vector<Param> Params;
};

}  // namespace varnholt
