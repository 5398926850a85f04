#pragma once
#include <cstdint>

#include "game/balance/MissionRequirementType.h"

namespace varnholt {

// One goal: what is asked for, and how much of it.
struct MissionRequirementDto {
  std::int32_t Id = 0;
  MissionRequirementType RequirementType{};
  std::int32_t SubType = 0;  // the type of ship, where a blueprint is asked for
  double RequiredValue = 0;
};

}  // namespace varnholt
