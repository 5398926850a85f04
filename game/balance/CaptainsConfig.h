#pragma once
#include "base/records/Fields.h"

namespace varnholt {

// How captains learn.
struct CaptainsConfig {
  static constexpr const char* kConfig = "CaptainsConfig";
  float BattlePowerToExperienceConversionFactor = 0;  // experience for the strength that was sunk
  void Tell(Fields& f) {
    f("BattlePowerToExperienceConversionFactor", BattlePowerToExperienceConversionFactor);
  }
};

}  // namespace varnholt
