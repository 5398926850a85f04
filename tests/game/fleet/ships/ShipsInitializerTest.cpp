#include "game/fleet/ships/ShipsInitializer.h"
#include "tests/support/FleetGame.h"

namespace varnholt {
namespace {

struct Shown final : ISubContextFactory {
  struct Nothing final : ISubContext {
    IDisposer& Afterwards() override { return afterwards; }
    Disposer afterwards;
  };
  Ref<ISubContext> Make(IDisposer&, const std::string&, const std::function<void(Context&)>&) override {
    return ships.emplace_back(new Nothing());
  }
  void InstallerFailed(const std::string&, const Exception&) override {}
  std::vector<Ref<ISubContext>> ships;
};

TEST_F(FleetGame, EachShipIsShownFromTheDayItJoinsUntilItIsSold) {
  Shown shown;
  ShipsInitializer initializer(_game->Lifetime(), Pool(), shown);
  initializer.Initialize();
  EXPECT_EQ(shown.ships.size(), 1);

  Get<ShipsPoolPersistence>().AddShip(1, ShipDeliveryLocation::Inventory);
  ASSERT_EQ(shown.ships.size(), 2);

  First().Sell();
  EXPECT_TRUE(shown.ships[0]->Ended());
  EXPECT_FALSE(shown.ships[1]->Ended());
}

}  // namespace
}  // namespace varnholt
