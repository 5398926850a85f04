#pragma once
#include <cstdint>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// The missions that a day can bring.
struct DailyMissionsEntity {
  static constexpr const char* kTable = "DailyMissions";
  struct Param {
    std::int32_t MissionId = 0;
    void Tell(Fields& f) { f("MissionId", MissionId); }
  };
  std::vector<Param> Params;
};

}  // namespace varnholt
