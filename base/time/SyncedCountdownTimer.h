#pragma once
#include <concepts>

#include "base/app/IDispatcher.h"
#include "base/reactive/CustomLifecycle.h"
#include "base/reactive/ReactiveProperty.h"
#include "base/reactive/Scheduler.h"

namespace varnholt {

// Counts down to a moment on the wall clock: a voyage ends in time, though the game slept through it. Looks
// at the clock a few times a second and whenever the game comes back from the background. When that clock is
// set back, it goes on with what was left.
//   timer.StartFromNow(90);
//   timer.IsExpired().IfTrue().Subscribe(life, [&] { … });  // may start it again at once
//
// At its end all values show it before IsExpired tells it, while EndTimestamp still says when that was; so it
// does until the last of those who are told has returned, unless one of them starts the timer anew.
// Before the first start the values are silent.
class SyncedCountdownTimer {
 public:
  SyncedCountdownTimer(Scheduler& time, const IDispatcher& dispatcher, IDisposer& disposer);

  // Replaces the countdown that runs. An end that lies before the start is ignored: who restores a countdown
  // asks first whether it is over.
  void Start(DateTime startTimestamp, DateTime endTimestamp);
  void StartFromNow(DateTime endTimestamp) { Start(_time.UtcNow(), endTimestamp); }
  void StartFromNow(std::integral auto seconds) { StartFromNow(TimeSpan::FromSeconds(seconds)); }
  void StartFromNow(std::floating_point auto seconds) { StartFromNow(TimeSpan::ToMilliseconds(seconds)); }

  DateTime StartTimestamp() const { return _startTimestamp; }  // both zero while nothing runs
  DateTime EndTimestamp() const { return _endTimestamp; }
  TimeSpan RefreshInterval() const { return _refreshInterval; }
  void SetRefreshInterval(TimeSpan interval) { _refreshInterval = interval; }  // from the next start on

  const IReadOnlyReactiveProperty<std::int64_t>& SecondsLeft() const { return _secondsLeft; }  // rounded up
  // Seconds, too, but with a decimal.
  const IReadOnlyReactiveProperty<double>& DeciSecondsLeft() const { return _deciSecondsLeft; }
  const IReadOnlyReactiveProperty<bool>& IsExpired() const { return _isExpired; }
  const IReadOnlyReactiveProperty<bool>& IsRunning() const { return _isRunning; }  // with time left

 private:
  template <class T>
  struct Shown final : IReadOnlyReactiveProperty<T> {
    Shown() : IReadOnlyReactiveProperty<T>(std::optional<T>()) {}
    void Set(T value) const { this->core().Set(value); }
  };
  void StartFromNow(TimeSpan span) {
    const DateTime now = _time.UtcNow();
    Start(now, now + span);
  }
  void Refresh();
  void Show(TimeSpan left);

  Scheduler& _time;
  DateTime _startTimestamp, _endTimestamp, _lastLook;
  TimeSpan _setBack;  // how far the clock was set back since the start
  TimeSpan _refreshInterval = TimeSpan::FromMilliseconds(330);
  Shown<bool> _isExpired, _isRunning;
  Shown<double> _deciSecondsLeft;
  Shown<std::int64_t> _secondsLeft;
  Disposable _run;  // the countdown that runs, or the last one
  CustomLifecycle _life;
};

}  // namespace varnholt
