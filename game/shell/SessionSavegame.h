#pragma once
#include <cstdint>

#include "base/records/Fields.h"

namespace varnholt {

// When and how long the player has played, in ticks.
struct SessionSavegame {
  std::int64_t SessionStartTimestampTicks = 0;
  std::int64_t SessionEndTimestampTicks = 0;
  std::int64_t OverallPlayTimeTicks = 0;
  std::int64_t SessionTimeCountedTicks = 0;
  std::int64_t LastSessionTimeTicks = 0;
  std::int32_t UniqueDaysPlayed = 0;
  void Tell(Fields& f) {
    f("SessionStartTimestampTicks", SessionStartTimestampTicks);
    f("SessionEndTimestampTicks", SessionEndTimestampTicks);
    f("OverallPlayTimeTicks", OverallPlayTimeTicks);
    f("SessionTimeCountedTicks", SessionTimeCountedTicks);
    f("LastSessionTimeTicks", LastSessionTimeTicks);
    f("UniqueDaysPlayed", UniqueDaysPlayed);
  }
};

}  // namespace varnholt
