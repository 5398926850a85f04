#pragma once
#include "base/time/SyncedCountdownTimer.h"
#include "base/time/WallClock.h"

namespace varnholt {

// The player's next one, for what is new each day.
class Midnight {
 public:
  Midnight(const WallClock& clock, IDisposer& life)
      : _clock(clock), _timer(clock.Timers(), clock.Dispatcher(), life), _waiting(life) {}

  // Calls once, a moment after it, or as soon as the clock has changed: the day may be another one, and
  // midnight at another time. Whoever is to hear of the one after that awaits it then. Only the last who
  // asked is called.
  void Await(Fn<void()> begin);
  const IReadOnlyReactiveProperty<std::int64_t>& SecondsLeft() const { return _timer.SecondsLeft(); }

 private:
  const WallClock& _clock;
  SyncedCountdownTimer _timer;
  CustomLifecycle _waiting;
};

}  // namespace varnholt
