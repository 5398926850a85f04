#include "game/idle/IdleCashCalculationModel.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

#include "game/economy/boosts/BoostIntervalHelper.h"
#include "game/fleet/IdleCashPerSecondProvider.h"

namespace varnholt {
namespace {

double FactorAt(DateTime time, const std::map<DateTimeInterval, double>& boosts) {
  const auto piece = std::ranges::find_if(boosts, [time](const auto& boost) {
    return boost.first.FromTimestamp <= time && time <= boost.first.ToTimestamp;
  });
  return piece == boosts.end() ? 1 : std::max(piece->second, 1.);
}

}  // namespace

void IdleCashCalculationModel::UpdateRewardsForSeconds(std::int64_t seconds, std::int64_t passed) {
  if (seconds < 0) throw std::out_of_range("Seconds Should Not Be Negative");
  const Factors boosts = FactorsIn(DateTimeInterval::Of(_lastSaved.LastSavedTimeStamp(), seconds));
  for (const auto& ship : _fleet.ShipPool())
    if (ship->ShipLocation().Value() != ShipLocation::Inventory)
      Settle(*ship, static_cast<double>(seconds), static_cast<double>(passed), boosts);
}

IdleCashCalculationModel::Factors IdleCashCalculationModel::FactorsIn(const DateTimeInterval& absence) const {
  std::vector<TimedBoost> active = _boosts.GetAllBoosts();
  std::erase_if(active,
                [&absence](const TimedBoost& boost) { return !boost.BoostTimeInterval.Overlaps(absence); });
  return BoostIntervalHelper::CreateIntervalBoostFactorDict(
      BoostIntervalHelper::GetIdleCashBoostIntervals(active, absence), active);
}

void IdleCashCalculationModel::Settle(ShipPersistence& ship, double seconds, double passed,
                                      const Factors& boosts) {
  ShipRoutePersistence& route = ship.Route();
  const bool sails = route.CashIsDue(), automated = ship.IsAutomated().Value();
  if (!sails && !automated) return;  // it lay in its dock
  const double trip = _performance.SailTime(ship);
  // The player may leave in the very frame in which an automated ship lies in its dock.
  const double left = sails ? std::max(route.RemainingSeconds().Value(), 0.) : trip;
  if (left > seconds) {
    route.Restart(left - seconds);
    return;
  }
  if (sails) _statistics.IncrementSailTimes();  // what she does alone after that is no deed of the player's
  const double cargo = _performance.Capacity(ship);
  const auto trips = 1 + static_cast<std::int64_t>((seconds - left) / trip);
  double cash = 0;
  for (std::int64_t i = 0; i < (automated ? trips : 1); ++i) {
    const double arrival = left + static_cast<double>(i) * trip;
    const TimeSpan until = TimeSpan::ToMilliseconds(arrival);
    cash += cargo * FactorAt(_lastSaved.LastSavedTimeStamp() + until, boosts) *
            (i == 0 ? 1 : IdleCashPerSecondProvider::kIdleFactor);
  }
  _idle.UnclaimedIdleRoutes.push_back({.RouteTimes = trips, .TotalCash = cash, .ShipType = ship.ShipType()});
  route.SetCollected();
  // She is where she would be had the player stayed.
  if (automated) route.Restart(trip - std::fmod(passed - left, trip));
}

}  // namespace varnholt
