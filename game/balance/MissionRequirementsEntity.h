/*
 * Describes goals apart from the missions, so that the tables for unlocking and completion can
 * share them by RequirementId.
 */
#pragma once
#include <cstdint>
#include <vector>

#include "base/records/Fields.h"
#include "game/balance/MissionRequirementType.h"

namespace varnholt {

// Goals that missions ask for.
struct MissionRequirementsEntity {
  static constexpr const char* kTable = "MissionRequirements";
  struct Param {
    std::int32_t RequirementId = 0;
    // Starts as 0, which is AutoUnlock and not an empty value.
    MissionRequirementType RequirementType{};
    std::int32_t SubType = 0;
    // Holds counts as well as sums of gold.
    double RequiredValue = 0;
    void Tell(Fields& f) {
      f("RequirementId", RequirementId);
      f("RequirementType", RequirementType);
      f("SubType", SubType);
      f("RequiredValue", RequiredValue);
    }
  };
  std::vector<Param> Params;
};

}  // namespace varnholt
