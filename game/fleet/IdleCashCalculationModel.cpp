#include "game/fleet/IdleCashCalculationModel.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

namespace varnholt {

void IdleCashCalculationModel::UpdateRewardsForSeconds(std::int64_t seconds) {
  if (seconds < 0) throw std::out_of_range("Seconds Should Not Be Negative");
  for (const auto& ship : _ships.ShipPool())
    if (ship->ShipLocation().Value() != ShipLocation::Inventory) Settle(*ship, static_cast<double>(seconds));
}

void IdleCashCalculationModel::Settle(ShipPersistence& ship, double seconds) {
  ShipRoutePersistence& route = ship.Route();
  if (!route.CashIsDue()) return;  // it lay in its dock
  const double left = route.RemainingSeconds().Value();
  if (left > seconds) {
    route.Restart(left - seconds);
    return;
  }
  const double trip = _data.GetSailTimeDuration(ship.ShipType(), ship.Level().Value());
  const double furtherTrips = std::floor((seconds - left) / trip);
  const double paidTrips = ship.IsAutomated().Value() ? 1 + furtherTrips * kIdleFactor : 1;
  _idle.UnclaimedIdleRoutes.push_back(
      {.RouteTimes = 1 + static_cast<std::int64_t>(furtherTrips),
       .TotalCash = _data.GetCapacity(ship.ShipType(), ship.Level().Value()) * paidTrips,
       .ShipType = ship.ShipType()});
  route.SetCollected();
  // The next trip is as far as the last one was when the player left.
  if (ship.IsAutomated().Value()) route.Restart(std::max(trip - left, 0.));
}

}  // namespace varnholt
