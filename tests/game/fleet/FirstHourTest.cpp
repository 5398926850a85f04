#include "game/fleet/docks/DocksModelPool.h"
#include "tests/support/FleetGame.h"

namespace varnholt {
namespace {

// Somebody who plays without a plan: sends out whoever lies in a dock and else buys the cheapest thing there
// is, with one tap in half a second. A new dock comes with parts for its ship.
class FirstHourTest : public FleetGame {
 protected:
  void Tap() {
    ShipModel* cheapest = &First();
    for (const auto& ship : Pool().ShipModels()) {
      if (ship->Location().Value() == ShipLocation::Docked) return ship->State.StartRoute();
      if (ship->Level.UpgradeCost() < cheapest->Level.UpgradeCost()) cheapest = ship.get();
    }
    auto& docks = Get<DocksModelPool>();
    if (docks.DockPrice().Value() < cheapest->Level.UpgradeCost()) {
      if (!docks.CanBuy().Value()) return;
      docks.BuyDock();
      const SizeType size = docks.CurrentAvailableDocksTypes().Value().front();
      Get<ShipsPoolPersistence>().AddShip(static_cast<std::int32_t>(size), ShipDeliveryLocation::Dock);
      _purchases.push_back(_minutes);
    } else if (cheapest->Level.CanUpgrade().Value()) {
      cheapest->Level.BuyUpgrade();
      _purchases.push_back(_minutes);
    }
  }
  // Plays until it is so, and returns the minute.
  template <class F>
  double When(F isSo) {
    for (; !isSo() && _minutes < 60; _minutes += 0.5 / 60) {
      Tap();
      Play(5);
    }
    return _minutes;
  }
  double _minutes = 0;
  std::vector<double> _purchases;  // the minute of each
};

TEST_F(FirstHourTest, ThereIsAlwaysSomethingNewInSight) {
  const auto docks = [this] { return Get<DocksPoolPersistence>().DocksCount().Value(); };
  EXPECT_LT(When([this] { return First().Level.Level().Value() == 2; }), 0.4);
  EXPECT_LT(When([&] { return docks() == 2; }), 4);
  EXPECT_LT(When([&] { return docks() == 3; }), 10);
  const double automated =
      When([this] { return First().Level.Level().Value() == ShipsData::RouteAutomationUnlocksAtLevel; });
  EXPECT_GT(automated, 8);
  EXPECT_LT(automated, 12);
  double longest = 0;
  for (std::size_t i = 1; i < _purchases.size(); ++i)
    longest = std::max(longest, _purchases[i] - _purchases[i - 1]);
  EXPECT_LT(longest, 0.75) << "minutes without anything that can be bought";
}

}  // namespace
}  // namespace varnholt
