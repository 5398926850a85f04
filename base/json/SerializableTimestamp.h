#pragma once
#include "base/records/Fields.h"
#include "base/time/DateTime.h"

namespace varnholt {

// A moment in a savegame: {"Serialized": ticks}. A new one stands at the start of year 1, long ago.
struct SerializableTimestamp {
  std::int64_t Serialized = 0;

  SerializableTimestamp() = default;
  SerializableTimestamp(DateTime time) : Serialized(time.Ticks) {}
  DateTime Time() const { return {Serialized}; }
  void SetTime(DateTime time) { Serialized = time.Ticks; }

  void Tell(Fields& f) { f("Serialized", Serialized); }
  bool operator==(const SerializableTimestamp&) const = default;
};

}  // namespace varnholt
