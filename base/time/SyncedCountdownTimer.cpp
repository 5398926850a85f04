#include "base/time/SyncedCountdownTimer.h"

#include <algorithm>
#include <utility>

namespace varnholt {

SyncedCountdownTimer::SyncedCountdownTimer(Scheduler& time, const IDispatcher& dispatcher,
                                           IDisposer& disposer)
    : _time(time), _life(disposer) {
  // The first to hear it, so that everyone else finds the other values in order.
  _isExpired.Subscribe(_life, [this](bool expired) {
    const Disposable run = _run;  // who hears a value may start the next one
    _deciSecondsLeft.Set(0);
    if (!run->Ended()) _secondsLeft.Set(0);
    if (!run->Ended()) _isRunning.Set(!expired);
  });
  dispatcher.OnApplicationPauseLeave().Subscribe(_life, [this] {
    if (_run && !_run->Ended()) Refresh();
  });
}

void SyncedCountdownTimer::Start(DateTime startTimestamp, DateTime endTimestamp) {
  if (startTimestamp > endTimestamp || _life.Ended()) return;
  _startTimestamp = startTimestamp;
  _endTimestamp = endTimestamp;
  _lastLook = _time.UtcNow();
  _setBack = {};
  if (_run) _run->Dispose();
  const std::int64_t period = std::max<std::int64_t>(1, _refreshInterval.Ticks / TimeSpan::kPerMillisecond);
  const Disposable run = _run = _time.Every(_life, 0, period, [this] { Refresh(); });
  _isExpired.Set(false);
  if (!run->Ended()) Show(endTimestamp - startTimestamp);
}

void SyncedCountdownTimer::Refresh() {
  const DateTime now = _time.UtcNow();
  const TimeSpan passed = now - std::exchange(_lastLook, now);
  if (passed < TimeSpan()) _setBack = _setBack - passed;
  if (passed >= _setBack) _setBack = {};  // the clock is right again
  const TimeSpan left = _endTimestamp - now - _setBack;
  if (left >= TimeSpan()) {
    Show(left);
    return;
  }
  const Disposable run = _run;
  _isExpired.Set(true);
  if (run->Ended()) return;  // someone has started it anew, or thrown it away
  run->Dispose();
  _startTimestamp = _endTimestamp = {};
}

void SyncedCountdownTimer::Show(TimeSpan left) {
  const Disposable run = _run;  // who hears a value may end it
  const std::int64_t seconds = left.Ticks / TimeSpan::kPerSecond + (left.Ticks % TimeSpan::kPerSecond > 0);
  _deciSecondsLeft.Set(left.TotalSeconds());
  if (!run->Ended()) _secondsLeft.Set(seconds);
  if (!run->Ended()) _isRunning.Set(seconds > 0);
}

}  // namespace varnholt
