#pragma once
// Questions to the game's clock about dates. It is read anew each time.
#include "base/reactive/Scheduler.h"

namespace varnholt {

inline bool IsWithinTimeFrame(DateTime startDate, DateTime endDate, const Scheduler& clock) {
  const DateTime now = clock.UtcNow();
  return startDate <= now && now <= endDate;
}
inline bool HasReachedSeconds(DateTime startDate, double seconds, const Scheduler& clock) {
  const DateTime now = clock.UtcNow();
  return startDate <= now && startDate + TimeSpan::FromSeconds(seconds) <= now;
}
inline double TotalSecondsSince(DateTime startDate, const Scheduler& clock) {  // negative for a date to come
  return (clock.UtcNow() - startDate).TotalSeconds();
}

}  // namespace varnholt
