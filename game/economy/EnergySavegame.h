#pragma once

#include "base/json/SerializableTimestamp.h"
#include "base/records/Fields.h"

namespace varnholt {

// What battles cost, and when it last grew back.
struct EnergySavegame {
  SerializableTimestamp LastRechargedTimeStamp;
  double Amount = 0;
  void Tell(Fields& f) {
    f("LastRechargedTimeStamp", LastRechargedTimeStamp);
    f("Amount", Amount);
  }
};

}  // namespace varnholt
