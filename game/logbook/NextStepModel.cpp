/*
 * Works out the next worthwhile step from the current state of ships, docks, shipyard, cash and
 * tutorial. Now goes down a fixed ladder of conditions and returns at the first that holds, so the
 * order of its lines is the order of priority. IsDone later checks a step that Now gave out
 * against the same state. Neither changes anything.
 */
#include "game/logbook/NextStepModel.h"

#include <algorithm>

namespace varnholt {

std::optional<NextStep> NextStepModel::Now() const {
  using enum NextStep::Task;
  const ShipModel* first = First();
  // The share of a price already in hand, kept within 0..1: 30 of 120 gives 0.25, and 500 of 120
  // gives 1.
  const auto saved = [this](double price) {
    return static_cast<float>(std::clamp(_cash.Amount().Value() / price, 0., 1.));
  };
  const std::int32_t level = FirstLevel();
  if (first && !_tutorial.FirstShipSentOnRouteOnce().Value()) return NextStep{SendShip, 0, first->ShipType()};
  if (first && first->Route.InProgress().Value() && !_tutorial.FirstShipReturnedOnce().Value())
    return NextStep{AwaitShip, static_cast<float>(first->Route.Progress()), first->ShipType()};
  // Level 0 means there is no ship, so only a ship still at its first level gets here.
  if (first && level == 1) return NextStep{UpgradeShip, saved(first->Level.UpgradeCost()), first->ShipType()};
  if (_shipyard.IsUnlocked().Value() && !_shipyard.IsBuilt().Value()) return NextStep{BuildShipyard};
  // Owned takes the fleet's size as it is now, which IsDone compares with later.
  if (const auto ship = _shipyard.BestShipReadyToBuy().Value())
    return NextStep{BuildShip, 0, *ship, _ships.ShipModels().Count()};
  constexpr std::int32_t automated = ShipsData::RouteAutomationUnlocksAtLevel;
  // The cast comes before the division; between integers, each level below the goal would give 0.
  if (first && _docks.Count().Value() > 1 && level < automated && !_docks.CanBuy().Value())
    return NextStep{AutomateShip, static_cast<float>(level) / automated, first->ShipType()};
  if (!_docks.MaxDocks().Value())
    return NextStep{BuyDock, saved(_docks.DockPrice().Value()), 0, _docks.Count().Value()};
  return {};
}

bool NextStepModel::IsDone(const NextStep& step) const {
  using enum NextStep::Task;
  switch (step.What) {
    case SendShip:
      return _tutorial.FirstShipSentOnRouteOnce().Value();
    case AwaitShip:
      return _tutorial.FirstShipReturnedOnce().Value();
    case UpgradeShip:
      return FirstLevel() > 1;
    case BuildShipyard:
      return _shipyard.IsBuilt().Value();
    case BuildShip:
      // A step made with 2 ships is done at 3. If one is sold meanwhile, it takes two more.
      return _ships.ShipModels().Count() > step.Owned;
    case BuyDock:
      return _docks.Count().Value() > step.Owned;
    case AutomateShip:
      return FirstLevel() >= ShipsData::RouteAutomationUnlocksAtLevel;
  }
  return false;
}

}  // namespace varnholt
