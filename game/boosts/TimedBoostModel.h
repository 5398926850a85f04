#pragma once
#include <limits>

#include "base/time/SyncedCountdownTimer.h"
#include "game/boosts/TimedBoost.h"

namespace varnholt {

// A boost and its countdown.
class TimedBoostModel {
 public:
  static constexpr std::int64_t kForever = std::numeric_limits<std::int64_t>::max();

  TimedBoostModel(IDisposer& life, const IReadOnlyReactiveProperty<TimedBoost>& boost, Scheduler& scheduler,
                  const IDispatcher& dispatcher)
      : _boost(boost), _timer(scheduler, dispatcher, life), _countdown(life) {
    boost.Subscribe(life, [this, &scheduler](const TimedBoost& changed) {
      const DateTime end = changed.BoostTimeInterval.ToTimestamp, now = scheduler.UtcNow();
      _countdown.Reset();
      if (end == DateTimeInterval::kNever || end <= now) {
        _remaining.Set(end <= now ? 0 : kForever);
      } else {
        _timer.StartFromNow(end);
        _timer.SecondsLeft().Subscribe(_countdown, [this](std::int64_t seconds) { _remaining.Set(seconds); });
      }
    });
  }

  const TimedBoost& Boost() const { return _boost.Value(); }
  const IReadOnlyReactiveProperty<std::int64_t>& RemainingActiveTime() const {
    return _remaining;
  }  // seconds
  bool IsActive() const { return _remaining.Value() > 0; }

 private:
  IReadOnlyReactiveProperty<TimedBoost> _boost;
  ReactiveProperty<std::int64_t> _remaining;
  SyncedCountdownTimer _timer;
  CustomLifecycle _countdown;  // what hears the timer
};

}  // namespace varnholt
