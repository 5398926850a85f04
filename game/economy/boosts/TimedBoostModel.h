#pragma once
#include <limits>

#include "base/time/SyncedCountdownTimer.h"
#include "game/economy/boosts/TimedBoost.h"

namespace varnholt {

// A boost and its countdown.
class TimedBoostModel {
 public:
  static constexpr std::int64_t kForever = std::numeric_limits<std::int64_t>::max();

  TimedBoostModel(IDisposer& life, const IReadOnlyReactiveProperty<TimedBoost>& boost, Scheduler& time,
                  const IDispatcher& dispatcher)
      : _boost(boost), _timer(time, dispatcher, life), _countdown(life) {
    boost.Subscribe(life, [this, &time](const TimedBoost& changed) {
      const DateTime now = time.UtcNow();
      const TimeSpan left = changed.Left(now);
      _countdown.Reset();
      if (changed.BoostTimeInterval.ToTimestamp == DateTimeInterval::kNever) {
        _remaining.Set(kForever);
      } else if (left == TimeSpan{}) {
        _remaining.Set(0);
      } else {
        _timer.StartFromNow(now + left);
        _timer.SecondsLeft().Subscribe(_countdown, [this](std::int64_t seconds) { _remaining.Set(seconds); });
      }
    });
  }

  const TimedBoost& Boost() const { return _boost.Value(); }
  // In seconds; 0 once it is over.
  const IReadOnlyReactiveProperty<std::int64_t>& RemainingActiveTime() const { return _remaining; }
  bool IsActive() const { return _remaining.Value() > 0; }

 private:
  IReadOnlyReactiveProperty<TimedBoost> _boost;
  ReactiveProperty<std::int64_t> _remaining;
  SyncedCountdownTimer _timer;
  CustomLifecycle _countdown;  // what hears the timer
};

}  // namespace varnholt
