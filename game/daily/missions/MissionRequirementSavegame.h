#pragma once
#include <cstdint>
#include <optional>

#include "base/records/Fields.h"

namespace varnholt {

// How far a goal of a mission is.
struct MissionRequirementSavegame {
  std::int32_t Id = 0;
  double Progress = 0;
  std::optional<std::int64_t> CustomObj;
  void Tell(Fields& f) {
    f("Id", Id);
    f("Progress", Progress);
    f("CustomObj", CustomObj);
  }
};

}  // namespace varnholt
