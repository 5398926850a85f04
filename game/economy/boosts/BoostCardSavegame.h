#pragma once
#include <cstdint>

#include "base/json/SerializableTimestamp.h"
#include "base/records/Fields.h"

namespace varnholt {

// A treasure of the player's, and when it was last used.
struct BoostCardSavegame {
  std::int32_t Id = 0;
  SerializableTimestamp ActivatedTimestamp;
  void Tell(Fields& f) {
    f("Id", Id);
    f("ActivatedTimestamp", ActivatedTimestamp);
  }
};

}  // namespace varnholt
