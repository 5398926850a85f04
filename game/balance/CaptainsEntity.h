/*
 * Describes the captains themselves, with their texts, ability and duration; what levels and stars
 * change stands in tables of their own.
 */
#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// The captains who can be hired.
struct CaptainsEntity {
  static constexpr const char* kTable = "Captains";
  struct Param {
    // The rows of CaptainLevelsEntity, CaptainStarsEntity and CaptainGatchaChancesEntity refer to
    // a captain by this id.
    std::int32_t CaptainId = 0;
    std::string Name;
    std::string FlavorTextLocaKey;
    std::int32_t AbilityType = 0;
    double Duration = 0;
    void Tell(Fields& f) {
      f("CaptainId", CaptainId);
      f("Name", Name);
      f("FlavorTextLocaKey", FlavorTextLocaKey);
      f("AbilityType", AbilityType);
      f("Duration", Duration);
    }
  };
  std::vector<Param> Params;
};

}  // namespace varnholt
