#pragma once
#include <cstdint>

#include "base/json/SerializableTimestamp.h"
#include "base/records/Fields.h"

namespace varnholt {

// Which day of the reward calendar comes next.
struct DailyRewardsSavegame {
  std::int32_t CurrentDay = 0;
  SerializableTimestamp LastCollectedTimeStamp;
  void Tell(Fields& f) {
    f("CurrentDay", CurrentDay);
    f("LastCollectedTimeStamp", LastCollectedTimeStamp);
  }
};

}  // namespace varnholt
