/*
 * Links missions to the requirements that open them, in the same shape as the table for
 * completion.
 */
#pragma once
#include <cstdint>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// What opens a mission.
struct MissionUnlockRequirementsEntity {
  static constexpr const char* kTable = "MissionUnlockRequirements";
  struct Param {
    std::int32_t MissionUnlockRequirementId = 0;
    std::int32_t MissionId = 0;
    // Leads to the goal's type and value in MissionRequirementsEntity; a change there reaches all
    // rows that share it.
    std::int32_t RequirementId = 0;
    void Tell(Fields& f) {
      f("MissionUnlockRequirementId", MissionUnlockRequirementId);
      f("MissionId", MissionId);
      f("RequirementId", RequirementId);
    }
  };
  std::vector<Param> Params;
};

}  // namespace varnholt
