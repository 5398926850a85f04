/*
 * Names and prices the draws, one per row of CaptainGatchaIdentifier.csv.
 */
#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// The draws that captains are won in.
struct CaptainGatchaIdentifierEntity {
  static constexpr const char* kTable = "CaptainGatchaIdentifier";
  struct Param {
    // The rows of CaptainGatchaChancesEntity carry a GatchaId too, which ties their captains to a
    // draw.
    std::int32_t GatchaId = 0;
    std::string GatchaLocaKey;
    double Cost = 0;
    void Tell(Fields& f) {
      f("GatchaId", GatchaId);
      f("GatchaLocaKey", GatchaLocaKey);
      f("Cost", Cost);
    }
  };
  std::vector<Param> Params;
};

}  // namespace varnholt
