#pragma once
#include <cstdint>

#include "base/records/Fields.h"

namespace varnholt {

// A captain, hired or not yet.
struct CaptainSavegame {
  std::int32_t Id = 0;
  std::int32_t CardsOwned = 0;
  std::int32_t Stars = 0;
  double Experience = 0;
  void Tell(Fields& f) {
    f("Id", Id);
    f("CardsOwned", CardsOwned);
    f("Stars", Stars);
    f("Experience", Experience);
  }
};

}  // namespace varnholt
