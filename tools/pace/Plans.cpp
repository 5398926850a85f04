// What the player saves for.
#include <limits>

#include "tools/pace/Player.h"

namespace varnholt::pace {
namespace {

constexpr std::int32_t kTopLevel = 100, kAutomated = ShipsData::RouteAutomationUnlocksAtLevel;
constexpr double kTap = 1.5, kLateness = 0.2;  // seconds lost between two trips, with and without a tap

}  // namespace

std::vector<ShipModel*> Player::Fleet() const {
  std::vector<ShipModel*> fleet;
  for (const auto& ship : _ships.ShipModels())
    if (ship->Location().Value() != ShipLocation::Inventory) fleet.push_back(ship.get());
  return fleet;
}

double Player::Income() const {
  double income = 0;
  for (const ShipModel* ship : Fleet())
    income += ship->Route.FactoredPossibleLoot() /
              (ship->Route.SailTime() + (ship->IsAutomated().Value() ? kLateness : kTap));
  return income;
}

void Player::Choose() {
  std::vector<Plan> plans;
  for (ShipModel* ship : Fleet()) PlanUpgrades(plans, *ship);
  PlanDock(plans);
  PlanReplacements(plans);
  const double income = std::max(Income(), 0.3), cash = _cash.Amount().Value();
  double soonest = std::numeric_limits<double>::infinity();
  for (const Plan& plan : plans) {
    const double wait = std::max(0., plan.price - cash) / income;
    double paysOff = plan.gain > 0 ? wait + plan.cost / plan.gain : soonest;
    if (plan.price * 30 <= cash) paysOff = std::min(paysOff, 0.);  // what brings nothing may still be for fun
    // What a mission asks for is worth waiting for: first comes what pays off in the meantime.
    if (plan.kind == Plan::Dock && _missions.Want(MissionRequirementType::DocksOwned))
      paysOff = std::min(paysOff, wait);
    if (paysOff >= soonest) continue;
    soonest = paysOff;
    _plan = plan;
  }
  _chosen = _world.Now();
}

// The next level alone, or all until the next jump in cargo, or until the ship sails by itself.
void Player::PlanUpgrades(std::vector<Plan>& plans, ShipModel& ship) const {
  const std::int32_t type = ship.ShipType(), level = ship.Level.Level().Value();
  if (ship.Level.IsMaxLevel()) return;
  const double captain = ship.Stats.LootPerSecond() / _prices.Income(type, level);
  const auto upTo = [&](std::int32_t goal) {
    plans.push_back({Plan::Upgrade, ship.Level.UpgradeCost(), _prices.Upgrades(type, level, goal),
                     (_prices.Worth(type, goal) - _prices.Worth(type, level)) * captain, &ship});
  };
  upTo(level + 1);
  if (const std::int32_t jump = (level / 5 + 1) * 5; jump > level + 1) upTo(jump);
  if (level < 10) upTo(kAutomated);
}

void Player::PlanDock(std::vector<Plan>& plans) const {
  if (_docks.MaxDocks().Value()) return;
  const std::int32_t docks = _docks.Count().Value();
  const ShipyardShipModel* next = Buildable(_world.Get<DocksData>().GetDockType(docks));
  // The first ones bring a ship along.
  const std::int32_t type = docks == 1 ? 1 : docks <= 3 ? 2 : next ? next->ShipType() : 0;
  const double price = _docks.DockPrice().Value();
  plans.push_back({Plan::Dock, price, price + (type ? _prices.Upgrades(type, 1, kAutomated) : 0),
                   type ? _prices.Worth(type, kAutomated) * (docks < 4 ? 2 : 1) : 0});
}

// A new type pays off once it has outgrown the old ship.
void Player::PlanReplacements(std::vector<Plan>& plans) const {
  for (const SizeType size : {SizeType::S, SizeType::M, SizeType::L, SizeType::XL}) {
    ShipyardShipModel* next = Buildable(size);
    if (!next) continue;
    const std::int32_t type = next->ShipType();
    ShipModel* old = nullptr;
    double worth = std::numeric_limits<double>::infinity();
    for (ShipModel* ship : Fleet()) {
      if (_shipTable.GetShipSizeType(ship->ShipType()) != size || ship->ShipType() >= type) continue;
      const double now = _prices.Worth(ship->ShipType(), ship->Level.Level().Value());
      if (now < worth) {
        worth = now;
        old = ship;
      }
    }
    if (!old) continue;
    std::int32_t goal = kAutomated;
    while (goal < kTopLevel && _prices.Income(type, goal) < 1.3 * worth) ++goal;
    const double cost = _prices.Upgrades(type, 1, goal);
    plans.push_back({Plan::Replace, cost, cost, _prices.Income(type, goal) - worth, old, next});
  }
}

}  // namespace varnholt::pace
