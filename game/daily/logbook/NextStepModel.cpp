#include "game/daily/logbook/NextStepModel.h"

#include <algorithm>
#include <limits>

#include "base/reactive/Merge.h"

namespace varnholt {

using enum NextStep::Task;

namespace {

constexpr std::int32_t kAutomated = ShipsData::RouteAutomationUnlocksAtLevel;

// A ship that the player has to send lies in port for much of the time.
double Worth(double lootPerSecond, std::int32_t level) {
  return lootPerSecond * (level < kAutomated ? 0.6 : 1);
}

}  // namespace

NextStepModel::NextStepModel(IDisposer& life, const Surroundings& around) : _around(around) {
  MergeAsUnit(around.Captains.HiredCaptainModels().ObserveCountChanged(true),
              around.OnBoard.CaptainAssignments().ObserveCountChanged(), around.Draws.CanBuy())
      .Subscribe(life, [this] { _newsOfCaptains = _around.Time.GameTime(); });
}

std::optional<NextStep> NextStepModel::Now() const {
  if (const auto step = FirstBattle()) return step;
  if (const auto step = FirstVoyage()) return step;
  const ShipyardModel& shipyard = _around.Shipyard;
  if (shipyard.IsUnlocked().Value() && !shipyard.IsBuilt().Value()) return NextStep{BuildShipyard};
  if (const auto ship = shipyard.BestShipReadyToBuy().Value())
    return NextStep{.What = BuildShip, .ShipType = *ship, .Goal = _around.Ships.ShipModels().Count() + 1};
  if (const auto step = ShipForEmptyDock()) return step;
  if (const auto step = LetHerSailAlone()) return step;
  if (const auto step = Treasury()) return step;
  // Who has saved for a dock already isn't sent to spend the gold elsewhere: each dock opens something new.
  if (_around.NextDock.Ship().Value() && _around.Docks.CanBuy().Value()) return NextDock();
  if (const auto step = NextCaptain()) return step;
  if (const auto step = NextBlueprint()) return step;
  if (const auto step = Successor()) return step;
  if (HasSettled() && AllSailAlone()) return {};
  if (const auto step = FirstUpgrade()) return step;
  return BestInvestment();
}

std::optional<NextStep> NextStepModel::FirstVoyage() const {
  if (_around.Ships.ShipModels().Count() == 0) return {};
  const ShipModel& ship = *_around.Ships.ShipModels()[0];
  const auto step = [&ship](NextStep::Task task, double progress) {
    return NextStep{task, static_cast<float>(progress), ship.ShipType(), ship.Id()};
  };
  if (!_around.Tutorial.FirstShipSentOnRouteOnce().Value()) return step(SendShip, 0);
  if (ship.Route.InProgress().Value() && !_around.Tutorial.FirstShipReturnedOnce().Value())
    return step(AwaitShip, ship.Route.Progress());
  return {};
}

std::optional<NextStep> NextStepModel::FirstUpgrade() const {
  if (_around.Ships.ShipModels().Count() == 0) return {};
  const ShipModel& ship = *_around.Ships.ShipModels()[0];
  if (ship.Level.Level().Value() > 1) return {};
  return NextStep{UpgradeShip, Saved(ship.Level.UpgradeCost()), ship.ShipType(), ship.Id(), 2};
}

std::optional<NextStep> NextStepModel::NextCaptain() const {
  const CaptainsUnlockModel& tavern = _around.Tavern;
  if (tavern.IsUnlocked().Value() && !tavern.IsBuilt().Value()) return NextStep{BuildTavern};
  if (HasSettled() && _around.OnBoard.CaptainAssignments().Count() > 0) return {};
  // Whoever has heard it for so long wants to leave them ashore.
  constexpr TimeSpan kPatience = TimeSpan::FromSeconds(300);
  if (_around.Time.GameTime() - _newsOfCaptains > kPatience) return {};
  if (const auto step = FreeCaptain()) return step;
  if (!_around.Draws.CanBuy().Value()) return {};
  return NextStep{.What = HireCaptain, .Goal = CaptainCards() + 1};
}

std::optional<NextStep> NextStepModel::FreeCaptain() const {
  const auto assignments = _around.OnBoard.CaptainAssignments().Count();
  if (_around.Captains.HiredCaptainModels().Count() <= assignments) return {};
  for (const auto& ship : _around.Ships.ShipModels())
    if (ship->Location().Value() != ShipLocation::Inventory &&
        !_around.OnBoard.GetAssignedCaptain(ship->Id()))
      return NextStep{AssignCaptain, 0, ship->ShipType(), ship->Id(), assignments + 1};
  return {};
}

// A draw brings another card, though not always another captain.
std::int32_t NextStepModel::CaptainCards() const {
  std::int32_t cards = 0;
  for (const auto& captain : _around.Captains.HiredCaptainModels()) cards += captain->TotalOwnedCards();
  return cards;
}

// In the shipyard she earns nothing.
std::optional<NextStep> NextStepModel::ShipForEmptyDock() const {
  const std::vector<SizeType>& free = _around.Docks.CurrentAvailableDocksTypes().Value();
  for (const auto& ship : _around.Ships.ShipModels())
    if (ship->Location().Value() == ShipLocation::Inventory &&
        std::ranges::count(free, _around.Data.GetShipSizeType(ship->ShipType())) > 0)
      return NextStep{.What = MoorShip, .ShipType = ship->ShipType(), .ShipId = ship->Id()};
  return {};
}

// A new type soon outgrows an old ship, though there is no dock for both.
std::optional<NextStep> NextStepModel::Successor() const {
  constexpr double kPatience = 300;  // seconds
  for (const std::int32_t type : _around.Available.AvailableShipsToBuild()) {
    const ShipModel* old = PoorestInDock(_around.Data.GetShipSizeType(type));
    if (!old || old->ShipType() >= type || !_around.Blueprints.UnlockedBlueprints().Contains(type)) continue;
    const double loot = Worth(old->Stats.LootPerSecond(), old->Level.Level().Value());
    std::int32_t level = 1;
    while (level < _around.Data.GetMaxLevel(type) && Loot(type, level) < loot) ++level;
    if (UpgradeCosts(type, 1, level) < kPatience * Income())
      return NextStep{.What = MakeRoom, .ShipType = type, .ShipId = old->Id()};
  }
  return {};
}

const ShipModel* NextStepModel::PoorestInDock(SizeType size) const {
  const ShipModel* poorest = nullptr;
  for (const auto& ship : _around.Ships.ShipModels())
    if (ship->Location().Value() != ShipLocation::Inventory &&
        _around.Data.GetShipSizeType(ship->ShipType()) == size &&
        (!poorest || ship->Stats.LootPerSecond() < poorest->Stats.LootPerSecond()))
      poorest = ship.get();
  return poorest;
}

// An empty dock waits for a ship whose plans are only a few battles away.
std::optional<NextStep> NextStepModel::NextBlueprint() const {
  constexpr std::int32_t kSoon = 3;  // battles
  if (!MissionsLead() || !_around.Energy.CanBuy(_around.Fights.BattleEnergyCost)) return {};
  const std::int32_t won = _around.Saga.CurrentLevel().Value() - 1;
  const std::vector<SizeType>& free = _around.Docks.CurrentAvailableDocksTypes().Value();
  for (const std::int32_t type : _around.Levels.GetNextShipBlueprintsAfterBattleLevel(won)) {
    const std::int32_t level = _around.Levels.GetBlueprintUnlockPoint(type);
    if (level <= won + kSoon && std::ranges::count(free, _around.Data.GetShipSizeType(type)) > 0)
      return NextStep{.What = WinBattles, .ShipType = type, .Goal = level};
  }
  return {};
}

// An arrow stands on the beacon for just as long.
std::optional<NextStep> NextStepModel::FirstBattle() const {
  if (!_around.Battles.IsUnlocked().Value() || MissionsLead()) return {};
  return NextStep{_around.Battles.IsBuilt().Value() ? FightFirstBattle : BuildBeacon};
}

// Something always pays for itself sooner, so the player is told to save for it once that takes no longer
// than a few trips.
std::optional<NextStep> NextStepModel::Treasury() const {
  constexpr double kPatience = 300;  // seconds
  const BoostCardsUnlockModel& treasury = _around.Treasury;
  if (!treasury.IsUnlocked().Value() || treasury.IsBuilt().Value()) return {};
  if (!treasury.CanBuild().Value() && treasury.Cost() > kPatience * Income()) return {};
  return NextStep{BuildTreasury, Saved(treasury.Cost())};
}

bool NextStepModel::AllSailAlone() const {
  return std::ranges::all_of(_around.Ships.ShipModels(), [](const auto& ship) {
    return ship->IsAutomated().Value() || ship->Location().Value() == ShipLocation::Inventory;
  });
}

// She could, but nobody has told her.
std::optional<NextStep> NextStepModel::LetHerSailAlone() const {
  for (const auto& ship : _around.Ships.ShipModels())
    if (ship->Level.Level().Value() >= kAutomated && !ship->IsAutomated().Value() &&
        ship->Location().Value() != ShipLocation::Inventory)
      return NextStep{AutomateShip, 1, ship->ShipType(), ship->Id(), kAutomated};
  return {};
}

double NextStepModel::Income() const {
  double income = 0;
  for (const auto& ship : _around.Ships.ShipModels())
    if (ship->Location().Value() != ShipLocation::Inventory)
      income += Worth(ship->Stats.LootPerSecond(), ship->Level.Level().Value());
  return income;
}

double NextStepModel::Loot(std::int32_t shipType, std::int32_t level) const {
  return Worth(_around.Data.GetCapacity(shipType, level) / _around.Data.GetSailTimeDuration(shipType, level),
               level);
}

// What pays for itself soonest, the time to save for it included. How much gold there is doesn't count, or
// the advice would change while the player follows it.
std::optional<NextStep> NextStepModel::BestInvestment() const {
  const double income = std::max(Income(), 0.1);
  std::optional<NextStep> best;
  double soonest = std::numeric_limits<double>::infinity();
  const auto consider = [&](double price, double allCosts, double gain, const NextStep& step) {
    const double seconds = price / income + allCosts / gain;
    if (!(seconds < soonest)) return;
    soonest = seconds;
    best = step;
  };

  for (const auto& ship : _around.Ships.ShipModels()) {
    if (ship->Location().Value() == ShipLocation::Inventory || ship->Level.IsMaxLevel()) continue;
    const std::int32_t type = ship->ShipType(), level = ship->Level.Level().Value();
    const auto reach = [&](std::int32_t goal) {
      const double gain = Worth(_around.Performance.LootPerSecond(ship->Ship, goal), goal) -
                          Worth(ship->Stats.LootPerSecond(), level);
      const bool automates = goal == kAutomated;
      const float progress = automates ? static_cast<float>(level) / kAutomated : ship->Level.LevelProgress();
      const double costs = UpgradeCosts(type, level, goal);
      // Many small joys are better than a large one after minutes in which nothing happens.
      const double tedium = costs > 180 * income ? 3 : 1;
      consider(tedium * ship->Level.UpgradeCost(), tedium * costs, gain,
               {automates ? AutomateShip : UpgradeShip, progress, type, ship->Id(), goal});
    };
    const std::int32_t milestone = ship->Level.NextMilestone();
    reach(milestone ? milestone : level + 1);
    if (level < kAutomated) reach(kAutomated);
  }
  if (const auto type = _around.NextDock.Ship().Value()) {
    const double price = _around.Docks.DockPrice().Value();
    constexpr std::int32_t kSoon = 5;  // a new ship's first levels are cheap
    // Each of the first docks opens something new, the treasure chamber at last.
    const double joy = _around.Treasury.IsUnlocked().Value() ? 1 : 3;
    for (const std::int32_t level : {kSoon, kAutomated})
      consider(price / joy, (price + UpgradeCosts(*type, 1, level)) / joy, Loot(*type, level), NextDock());
  }
  return best;
}

NextStep NextStepModel::NextDock() const {
  return {.What = BuyDock,
          .Progress = Saved(_around.Docks.DockPrice().Value()),
          .Goal = _around.Docks.Count().Value() + 1};
}

double NextStepModel::UpgradeCosts(std::int32_t shipType, std::int32_t from, std::int32_t to) const {
  double costs = 0;
  for (std::int32_t level = from + 1; level <= to; ++level)
    costs += _around.Data.GetUpgradeCost(shipType, level);
  return costs;
}

float NextStepModel::Saved(double price) const {
  return static_cast<float>(std::clamp(_around.Cash.Amount().Value() / price, 0., 1.));
}

bool NextStepModel::IsDone(const NextStep& step) const {
  const ShipModel* ship = _around.Ships.GetShipModel(step.ShipId);
  switch (step.What) {
    case SendShip:
      return _around.Tutorial.FirstShipSentOnRouteOnce().Value();
    case AwaitShip:
      return _around.Tutorial.FirstShipReturnedOnce().Value();
    case UpgradeShip:
      return ship && ship->Level.Level().Value() >= step.Goal;
    case AutomateShip:
      return ship && ship->IsAutomated().Value();
    case BuildShipyard:
      return _around.Shipyard.IsBuilt().Value();
    case HireCaptain:
      return CaptainCards() >= step.Goal;
    case AssignCaptain:
      return _around.OnBoard.CaptainAssignments().Count() >= step.Goal;
    case BuildBeacon:
      return _around.Battles.IsBuilt().Value();
    case FightFirstBattle:
      return MissionsLead();
    case WinBattles:
      return _around.Saga.CurrentLevel().Value() > step.Goal;
    case BuildTreasury:
      return _around.Treasury.IsBuilt().Value();
    case BuildTavern:
      return _around.Tavern.IsBuilt().Value();
    case BuildShip:
      return _around.Ships.ShipModels().Count() >= step.Goal;
    case MakeRoom:
      return !ship || ship->Location().Value() == ShipLocation::Inventory;
    case MoorShip:
      return ship && ship->Location().Value() != ShipLocation::Inventory;
    case BuyDock:
      return _around.Docks.Count().Value() >= step.Goal;
  }
  return false;
}

}  // namespace varnholt
