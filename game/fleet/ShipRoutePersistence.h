#pragma once
#include "base/reactive/ReactiveExtensions.h"
#include "base/reactive/Scheduler.h"
#include "game/fleet/ShipRouteSavegame.h"

namespace varnholt {

// A ship's trip, as the savegame knows it.
class ShipRoutePersistence {
 public:
  ShipRoutePersistence(IDisposer& life, ShipRouteSavegame& record, Scheduler& time)
      : _life(life),
        _record(record),
        _time(time),
        _collected(record.Collected),
        _remainingSeconds(Remembered(life, record.SecondsLeft)) {}

  const Observable<Unit>& RouteCollected() const { return _routeCollected; }
  const Observable<Unit>& RouteRestarted() const { return _routeRestarted; }
  const IReadOnlyReactiveProperty<bool>& Collected() const { return _collected; }  // no cash is due
  bool CashIsDue() const { return !_record.Collected; }  // known a frame before the others hear of it
  const IReadOnlyReactiveProperty<double>& RemainingSeconds() const { return _remainingSeconds; }

  // The record knows at once that cash is due, so that a crash can't lose the trip; the others hear of it a
  // frame later, when the countdown runs.
  void Restart(double remainingSeconds) {
    _remainingSeconds.Set(remainingSeconds);
    _record.Collected = false;
    _routeRestarted.OnNext();
    _time.NextFrame(_life, [this] { _collected.Set(_record.Collected); });
  }
  void SetCollected() {
    CanceledRoute();
    _remainingSeconds.Set(0);
    _routeCollected.OnNext();
  }
  void CanceledRoute() {
    _record.Collected = true;
    _collected.Set(true);
  }
  void SetRemainingSeconds(double remainingSecondsValue) { _remainingSeconds.Set(remainingSecondsValue); }

 private:
  IDisposer& _life;
  ShipRouteSavegame& _record;
  Scheduler& _time;
  ReactiveProperty<bool> _collected;
  ReactiveProperty<double> _remainingSeconds;
  Subject<Unit> _routeCollected, _routeRestarted;
};

}  // namespace varnholt
