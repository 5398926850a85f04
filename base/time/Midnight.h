#pragma once
#include "base/time/SyncedCountdownTimer.h"

namespace varnholt {

// The player's next one, for what is new each day.
class Midnight {
 public:
  Midnight(Scheduler& clock, const IDispatcher& dispatcher, IDisposer& life)
      : _clock(clock), _timer(clock, dispatcher, life), _waiting(life) {}

  // Calls once, a moment after it: whoever is to hear of the one after that awaits it then. Only the last who
  // asked is called.
  void Await(Fn<void()> begin);
  const IReadOnlyReactiveProperty<std::int64_t>& SecondsLeft() const { return _timer.SecondsLeft(); }

 private:
  const Scheduler& _clock;
  SyncedCountdownTimer _timer;
  CustomLifecycle _waiting;
};

}  // namespace varnholt
