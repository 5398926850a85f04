/*
 * Sorts missions into bundles, one pair of ids per row.
 */
#pragma once
#include <cstdint>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// Missions that follow each other.
struct MissionBundleEntity {
  static constexpr const char* kTable = "MissionBundle";
  struct Param {
    std::int32_t BundleId = 0;
    std::int32_t MissionId = 0;
    void Tell(Fields& f) {
      f("BundleId", BundleId);
      f("MissionId", MissionId);
    }
  };
  // No column gives an order, so only the places of the rows can tell it.
  std::vector<Param> Params;
};

}  // namespace varnholt
