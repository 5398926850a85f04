#include "game/logbook/NextStepModel.h"

#include <algorithm>

namespace varnholt {

std::optional<NextStep> NextStepModel::Now() const {
  using enum NextStep::Task;
  const ShipModel& first = *_ships.ShipModels()[0];
  const std::int32_t level = first.Level.Level().Value();
  const auto saved = [this](double price) {
    return static_cast<float>(std::clamp(_cash.Amount().Value() / price, 0., 1.));
  };
  if (!_tutorial.FirstShipSentOnRouteOnce().Value()) return NextStep{SendShip, 0, first.ShipType()};
  if (level == 1) return NextStep{UpgradeShip, saved(first.Level.UpgradeCost()), first.ShipType()};
  if (_shipyard.IsUnlocked().Value() && !_shipyard.IsBuilt().Value()) return NextStep{BuildShipyard, 1};
  if (const auto ship = _shipyard.BestShipReadyToBuy().Value()) return NextStep{BuildShip, 1, *ship};
  constexpr std::int32_t automated = ShipsData::RouteAutomationUnlocksAtLevel;
  if (_docks.Count().Value() > 1 && level < automated)
    return NextStep{AutomateShip, static_cast<float>(level) / automated, first.ShipType()};
  if (!_docks.MaxDocks().Value()) return NextStep{BuyDock, saved(_docks.DockPrice().Value())};
  return {};
}

}  // namespace varnholt
