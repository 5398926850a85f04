#include "game/fleet/RouteModel.h"

#include <algorithm>
#include <cmath>

namespace varnholt {

RouteModel::RouteModel(IDisposer& life, const ShipStatsModel& stats, ShipRoutePersistence& route,
                       CashPersistence& cash, StatisticsPersistence& statistics, const BoostPool& boosts,
                       Scheduler& time, const IDispatcher& dispatcher)
    : _stats(stats),
      _route(route),
      _cash(cash),
      _statistics(statistics),
      _boosts(boosts),
      _timer(time, dispatcher, life),
      _countdown(life) {
  route.RouteCollected().Subscribe(life, [this] {
    _countdown.Reset();
    _remainingSeconds.Set(0);
    _inProgress.Set(false);
  });
  // A trip that was under way when the game ended goes on.
  if (route.RemainingSeconds().Value() > 0 && route.CashIsDue()) CountDown(route.RemainingSeconds().Value());
  route.RouteRestarted().Subscribe(life, [this] { CountDown(_route.RemainingSeconds().Value()); });
}

void RouteModel::Start() { _route.Restart(std::round(SailTime() * 1000) / 1000); }

void RouteModel::Cancel() {
  _countdown.Reset();
  _route.CanceledRoute();
  _inProgress.Set(false);
}

void RouteModel::CountDown(double seconds) {
  _countdown.Reset();
  _totalSeconds = std::max(SailTime(), seconds);
  _remainingSeconds.Set(seconds);
  _timer.StartFromNow(seconds);
  CombineLatest(_timer.DeciSecondsLeft(), _timer.IsExpired(), _route.Collected(),
                [](double left, bool expired, bool collected) { return left <= 0 && expired && !collected; })
      .IfTrue()
      .First()
      .Subscribe(_countdown, [this] { Pay(); });
  _timer.DeciSecondsLeft().Skip(1).Subscribe(_countdown, [this](double left) {
    _remainingSeconds.Set(left);
    _route.SetRemainingSeconds(left);
  });
  _inProgress.Set(true);
}

void RouteModel::Pay() {
  _cash.Add(FactoredPossibleLoot());
  _route.SetCollected();  // which ends the countdown
  _statistics.IncrementSailTimes();
  _displayCashCollected.OnNext();
}

}  // namespace varnholt
