#pragma once
#include "base/reactive/CustomLifecycle.h"
#include "base/time/SyncedCountdownTimer.h"
#include "game/economy/CashPersistence.h"
#include "game/economy/boosts/BoostPool.h"
#include "game/fleet/ShipRoutePersistence.h"
#include "game/fleet/ShipStatsModel.h"

namespace varnholt {

// A ship's trip: it counts down on the wall clock, and its cargo is paid when the ship is back.
class RouteModel {
 public:
  RouteModel(IDisposer& life, const ShipStatsModel& stats, ShipRoutePersistence& route, CashPersistence& cash,
             StatisticsPersistence& statistics, const BoostPool& boosts, Scheduler& time,
             const IDispatcher& dispatcher);

  double SailTime() const { return _stats.CurrentSailTime(); }  // seconds
  double FactoredPossibleLoot() const {                         // if it ended now
    return _stats.CurrentCapacity() * _boosts.BoostFactor().Value();
  }
  const IReadOnlyReactiveProperty<double>& RemainingSeconds() const { return _remainingSeconds; }
  // Of the trip under way. She may have left before an upgrade or a captain made her faster.
  double TotalSeconds() const { return _totalSeconds; }
  double Progress() const { return 1 - _remainingSeconds.Value() / _totalSeconds; }  // 0..1
  const IReadOnlyReactiveProperty<bool>& InProgress() const { return _inProgress; }
  const Observable<Unit>& DisplayCashCollected() const { return _displayCashCollected; }

  void Start();
  void Cancel();  // without pay

 private:
  void CountDown(double seconds);
  void Pay();

  const ShipStatsModel& _stats;
  ShipRoutePersistence& _route;
  CashPersistence& _cash;
  StatisticsPersistence& _statistics;
  const BoostPool& _boosts;
  ReactiveProperty<double> _remainingSeconds;
  double _totalSeconds = 1;
  ReactiveProperty<bool> _inProgress;
  Subject<Unit> _displayCashCollected;
  SyncedCountdownTimer _timer;
  CustomLifecycle _countdown;  // of the trip that runs
};

}  // namespace varnholt
