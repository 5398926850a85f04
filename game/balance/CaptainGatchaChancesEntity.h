/*
 * Joins captains to draws and weights them there, one pair of ids per row.
 */
#pragma once
#include <cstdint>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// Who can be won in a draw.
struct CaptainGatchaChancesEntity {
  static constexpr const char* kTable = "CaptainGatchaChances";
  // The rows lie in a plain vector, so a repeated pair would stand there twice.
  struct Param {
    std::int32_t GatchaId = 0;
    std::int32_t CaptainId = 0;
    std::int32_t Weight = 0;
    void Tell(Fields& f) {
      f("GatchaId", GatchaId);
      f("CaptainId", CaptainId);
      f("Weight", Weight);
    }
  };
  std::vector<Param> Params;
};

}  // namespace varnholt
