/*
 * Links bundles of missions to the requirements that open them, one pair per row.
 */
#pragma once
#include <cstdint>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// What opens a line of missions.
struct MissionBundleUnlockRequirementsEntity {
  static constexpr const char* kTable = "MissionBundleUnlockRequirements";
  struct Param {
    // Names the link itself, not the goal; RequirementId is the one that leads to a row of
    // MissionRequirementsEntity.
    std::int32_t MissionBundleUnlockRequirementId = 0;
    std::int32_t MissionBundleId = 0;
    std::int32_t RequirementId = 0;
    void Tell(Fields& f) {
      f("MissionBundleUnlockRequirementId", MissionBundleUnlockRequirementId);
      f("MissionBundleId", MissionBundleId);
      f("RequirementId", RequirementId);
    }
  };
  std::vector<Param> Params;
};

}  // namespace varnholt
