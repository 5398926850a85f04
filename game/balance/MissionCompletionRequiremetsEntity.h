/*
 * Links missions to the requirements that complete them, so a mission can have several and a
 * requirement can serve several missions.
 */
#pragma once
#include <cstdint>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// What completes a mission.
struct MissionCompletionRequiremetsEntity {
  // The spelling has to match the file, since GetEntity opens MissionCompletionRequiremets.csv.
  static constexpr const char* kTable = "MissionCompletionRequiremets";
  struct Param {
    std::int32_t MissionCompletionRequirementId = 0;
    std::int32_t MissionId = 0;
    std::int32_t RequirementId = 0;
    void Tell(Fields& f) {
      f("MissionCompletionRequirementId", MissionCompletionRequirementId);
      f("MissionId", MissionId);
      f("RequirementId", RequirementId);
    }
  };
  std::vector<Param> Params;
};

}  // namespace varnholt
