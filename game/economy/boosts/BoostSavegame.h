#pragma once
#include <cstdint>

#include "base/json/SerializableTimestamp.h"
#include "base/records/Fields.h"

namespace varnholt {

// A boost from one moment on, for so many seconds.
struct BoostSavegame {
  SerializableTimestamp StartTimestamp;
  std::int64_t ActiveTime = 0;
  double Factor = 0;
  void Tell(Fields& f) {
    f("StartTimestamp", StartTimestamp);
    f("ActiveTime", ActiveTime);
    f("Factor", Factor);
  }
};

}  // namespace varnholt
