#include "game/daily/logbook/Investments.h"

#include <algorithm>
#include <limits>

namespace varnholt {

using enum NextStep::Task;

namespace {

constexpr std::int32_t kAutomated = ShipsData::RouteAutomationUnlocksAtLevel;

// A ship that the player has to send lies in port for much of the time.
double Worth(double lootPerSecond, std::int32_t level) {
  return lootPerSecond * (level < kAutomated ? 0.6 : 1);
}
double Worth(const ShipModel& ship) { return Worth(ship.Stats.LootPerSecond(), ship.Level.Level().Value()); }

}  // namespace

// Something else always pays for itself sooner than the treasure chamber. So the player is told to save for
// it as soon as that takes no longer than a few trips.
std::optional<NextStep> Investments::Treasury() const {
  constexpr double kPatience = 180;  // seconds
  const BoostCardsUnlockModel& treasury = _around.TreasuryUnlock;
  if (!treasury.IsUnlocked().Value() || treasury.IsBuilt().Value()) return {};
  if (!treasury.CanBuild().Value() && treasury.Cost() > kPatience * Income()) return {};
  return NextStep{BuildTreasury, [&treasury] { return treasury.IsBuilt().Value(); }, Saved(treasury.Cost())};
}

std::optional<NextStep> Investments::DockToBuyNow() const {
  if (!_around.Docks.CanBuy().Value()) return {};
  constexpr double kCheap = 0.25;  // of the gold; then also without a ship for it, as it opens new islands
  if (_around.NextDock.Ship().Value() ||
      _around.Docks.DockPrice().Value() <= kCheap * _around.Cash.Amount().Value())
    return NextDock();
  return {};
}

std::optional<NextStep> Investments::Successor() const {
  constexpr double kPatience = 300;  // seconds
  for (const std::int32_t type : _around.Available.AvailableShipsToBuild()) {
    const ShipModel* old = PoorestInDock(_around.ShipTable.GetShipSizeType(type));
    if (!old || old->ShipType() >= type || !_around.Blueprints.UnlockedBlueprints().Contains(type)) continue;
    std::int32_t level = 1;
    while (level < _around.ShipTable.GetMaxLevel(type) && Loot(type, level) < Worth(*old)) ++level;
    if (UpgradeCosts(type, 1, level) >= kPatience * Income()) continue;
    NextStep step = ShipStep(MakeRoom, _around.Ships, *old, [](const ShipModel& her) {
      return her.Location().Value() == ShipLocation::Inventory;
    });
    step.ShipType = type;
    return step;
  }
  return {};
}

// What pays for itself soonest, with the time to save for it. How much gold there is doesn't count, or the
// advice would change while the player follows it.
std::optional<NextStep> Investments::Goal() const {
  const auto& ships = _around.Ships.ShipModels();
  if (ships.Count() == 1 && ships[0]->Level.Level().Value() == 1) return Upgrade(*ships[0], 2);
  const double income = std::max(Income(), 0.1);
  std::optional<NextStep> best;
  double soonest = std::numeric_limits<double>::infinity();
  const auto consider = [&](double price, double allCosts, double gain, const NextStep& step) {
    const double seconds = price / income + allCosts / gain;
    if (!(seconds < soonest)) return;
    soonest = seconds;
    best = step;
  };

  // What takes minutes to save for counts as four times as dear: many small steps are more fun than a large
  // one after a long wait.
  const auto tedium = [income](double costs) { return costs > 150 * income ? 4 : 1; };

  for (const auto& ship : ships) {
    if (ship->Location().Value() == ShipLocation::Inventory || ship->Level.IsMaxLevel()) continue;
    const std::int32_t type = ship->ShipType(), level = ship->Level.Level().Value();
    const auto reach = [&](std::int32_t goal) {
      const double gain =
          Worth(_around.Performance.LootPerSecond(ship->SavedShip, goal), goal) - Worth(*ship);
      const double costs = UpgradeCosts(type, level, goal);
      consider(tedium(costs) * ship->Level.UpgradeCost(), tedium(costs) * costs, gain, Upgrade(*ship, goal));
    };
    const std::int32_t milestone = ship->Level.NextMilestone();
    reach(milestone ? milestone : level + 1);
    if (level < kAutomated) reach(kAutomated);
  }
  if (const auto type = _around.NextDock.Ship().Value()) {
    const double price = _around.Docks.DockPrice().Value();
    constexpr std::int32_t kSoon = 5;  // a new ship's first levels are cheap
    // Each of the first docks opens something new, the last of them the treasure chamber: so they count
    // double.
    const double joy = (_around.TreasuryUnlock.IsUnlocked().Value() ? 1. : 2.) / tedium(price);
    for (const std::int32_t level : {kSoon, kAutomated})
      consider(price / joy, (price + UpgradeCosts(*type, 1, level)) / joy, Loot(*type, level), NextDock());
  }
  return best;
}

NextStep Investments::NextDock() const {
  const auto& docks = _around.Docks.Count();
  return {.What = BuyDock,
          .IsDone = [&docks, before = docks.Value()] { return docks.Value() > before; },
          .Progress = Saved(_around.Docks.DockPrice().Value()),
          .IsWithinReach = _around.Docks.CanBuy().Value()};
}

// The gold saved for the next level counts as progress, too, so that the player sees the bar grow.
NextStep Investments::Upgrade(const ShipModel& ship, std::int32_t goal) const {
  const auto isDone = [goal](const ShipModel& her) {
    return goal == kAutomated ? her.IsAutomated().Value() : her.Level.Level().Value() >= goal;
  };
  const std::int32_t level = ship.Level.Level().Value();
  const float begin = goal == kAutomated  ? static_cast<float>(level) / kAutomated
                      : goal == level + 1 ? 0
                                          : ship.Level.LevelProgress();
  const float saved = Saved(ship.Level.UpgradeCost()) / static_cast<float>(std::max(goal - level, 1));
  NextStep step = ShipStep(goal == kAutomated ? AutomateShip : UpgradeShip, _around.Ships, ship, isDone,
                           begin + (1 - begin) * saved);
  step.Level = goal;
  step.IsWithinReach = ship.Level.CanUpgrade().Value();
  return step;
}

const ShipModel* Investments::PoorestInDock(SizeType size) const {
  const ShipModel* poorest = nullptr;
  for (const auto& ship : _around.Ships.ShipModels())
    if (ship->Location().Value() != ShipLocation::Inventory &&
        _around.ShipTable.GetShipSizeType(ship->ShipType()) == size &&
        (!poorest || Worth(*ship) < Worth(*poorest)))
      poorest = ship.get();
  return poorest;
}

double Investments::Income() const {
  double income = 0;
  for (const auto& ship : _around.Ships.ShipModels())
    if (ship->Location().Value() != ShipLocation::Inventory) income += Worth(*ship);
  return income;
}

double Investments::Loot(std::int32_t shipType, std::int32_t level) const {
  return Worth(
      _around.ShipTable.GetCapacity(shipType, level) / _around.ShipTable.GetSailTimeDuration(shipType, level),
      level);
}

double Investments::UpgradeCosts(std::int32_t shipType, std::int32_t from, std::int32_t to) const {
  double costs = 0;
  for (std::int32_t level = from + 1; level <= to; ++level)
    costs += _around.ShipTable.GetUpgradeCost(shipType, level);
  return costs;
}

float Investments::Saved(double price) const {
  return static_cast<float>(std::clamp(_around.Cash.Amount().Value() / price, 0., 1.));
}

}  // namespace varnholt
