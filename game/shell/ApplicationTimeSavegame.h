#pragma once

#include "base/json/SerializableTimestamp.h"
#include "base/records/Fields.h"

namespace varnholt {

// When this was saved: time away is counted from here.
struct ApplicationTimeSavegame {
  SerializableTimestamp LastSavedTimeStamp;
  void Tell(Fields& f) { f("LastSavedTimeStamp", LastSavedTimeStamp); }
};

}  // namespace varnholt
