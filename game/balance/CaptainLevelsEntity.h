/*
 * Holds the experience and the ability value that belong to a captain at a level, one row for each
 * such pair.
 */
#pragma once
#include <cstdint>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// What a captain gives at each level.
struct CaptainLevelsEntity {
  static constexpr const char* kTable = "CaptainLevels";
  struct Param {
    std::int32_t CaptainId = 0;
    // Means something only together with CaptainId, so a lookup needs both.
    std::int32_t Level = 0;
    double ExperienceNeeded = 0;
    double AbilityValue = 0;
    void Tell(Fields& f) {
      f("CaptainId", CaptainId);
      f("Level", Level);
      f("ExperienceNeeded", ExperienceNeeded);
      f("AbilityValue", AbilityValue);
    }
  };
  std::vector<Param> Params;
};

}  // namespace varnholt
