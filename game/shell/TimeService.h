#pragma once
#include "base/logging/IMVPLogger.h"
#include "base/reactive/Scheduler.h"

namespace varnholt {

// How long ago something was, for what goes on while nobody plays.
class TimeService {
 public:
  TimeService(IMVPLogger& log, Scheduler& time) : _log(log), _time(time) {}

  DateTime UtcNow() const { return _time.UtcNow(); }
  // Whole seconds. Nothing has passed when the clock was set back behind that moment.
  std::int64_t GetSecondsUntilNow(DateTime fromTimestamp) const {
    const std::int64_t seconds = (UtcNow() - fromTimestamp).Ticks / TimeSpan::kPerSecond;
    if (seconds >= 0) return seconds;
    _log.Error("Provided timestamp lies in future");
    return 0;
  }

 private:
  IMVPLogger& _log;
  Scheduler& _time;
};

}  // namespace varnholt
