#include "game/idle/IdleCashCalculationModel.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

#include "game/boosts/BoostIntervalHelper.h"

namespace varnholt {
namespace {

double FactorAt(DateTime time, const std::map<DateTimeInterval, double>& boosts) {
  const auto piece = std::ranges::find_if(boosts, [time](const auto& boost) {
    return boost.first.FromTimestamp <= time && time <= boost.first.ToTimestamp;
  });
  return piece == boosts.end() ? 1 : std::max(piece->second, 1.);
}

}  // namespace

void IdleCashCalculationModel::UpdateRewardsForSeconds(std::int64_t seconds) {
  if (seconds < 0) throw std::out_of_range("Seconds Should Not Be Negative");
  const Factors boosts = FactorsIn(DateTimeInterval::Of(_lastSaved.LastSavedTimeStamp(), seconds));
  for (const auto& ship : _ships.ShipPool())
    if (ship->ShipLocation().Value() != ShipLocation::Inventory)
      Settle(*ship, static_cast<double>(seconds), boosts);
}

IdleCashCalculationModel::Factors IdleCashCalculationModel::FactorsIn(const DateTimeInterval& absence) const {
  std::vector<TimedBoost> active = _boosts.GetAllBoosts();
  std::erase_if(active,
                [&absence](const TimedBoost& boost) { return !boost.BoostTimeInterval.Overlaps(absence); });
  return BoostIntervalHelper::CreateIntervalBoostFactorDict(
      BoostIntervalHelper::GetIdleCashBoostIntervals(active, absence), active);
}

void IdleCashCalculationModel::Settle(ShipPersistence& ship, double seconds, const Factors& boosts) {
  ShipRoutePersistence& route = ship.Route();
  const bool sails = route.CashIsDue(), automated = ship.IsAutomated().Value();
  if (!sails && !automated) return;  // it lay in its dock
  const std::int32_t type = ship.ShipType(), level = ship.Level().Value();
  const double trip = _data.GetSailTimeDuration(type, level) / _captains.SpeedMultiplier(ship.Id());
  // The player may leave in the very frame in which an automated ship lies in its dock.
  const double left = sails ? route.RemainingSeconds().Value() : trip;
  if (left > seconds) {
    route.Restart(left - seconds);
    return;
  }
  const double cargo = _data.GetCapacity(type, level) * _captains.CapacityMultiplier(ship.Id());
  const auto trips = 1 + static_cast<std::int64_t>((seconds - std::max(left, 0.)) / trip);
  double cash = 0;
  for (std::int64_t i = 1; i <= (automated ? trips : 1); ++i) {
    const TimeSpan until = TimeSpan::FromMilliseconds(std::llround(static_cast<double>(i) * trip * 1000));
    cash += cargo * FactorAt(_lastSaved.LastSavedTimeStamp() + until, boosts) * (i == 1 ? 1 : kIdleFactor);
  }
  _idle.UnclaimedIdleRoutes.push_back({.RouteTimes = trips, .TotalCash = cash, .ShipType = type});
  route.SetCollected();
  // The next trip is as far as the last one was when the player left.
  if (automated) route.Restart(std::max(trip - left, 0.));
}

}  // namespace varnholt
