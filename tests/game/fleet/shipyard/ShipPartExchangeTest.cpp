#include "game/fleet/shipyard/ShipPartExchangeSelectionModel.h"
#include "game/fleet/shipyard/ShipPartExchangeUnlockModel.h"
#include "tests/support/FleetGame.h"

namespace varnholt {
namespace {

class ShipPartExchangeTest : public FleetGame {
 protected:
  ShipPartExchangeSelectionModel& Exchange() { return Get<ShipPartExchangeSelectionModel>(); }
  const ReactiveProperty<std::int32_t>& Parts(std::int32_t type) {
    return Get<ShipPartsPersistence>().GetShipParts(type);
  }
};

TEST_F(ShipPartExchangeTest, ThreePartsMakeOneOfTheNextShipOfThatSize) {
  struct {
    std::int32_t parts, amount;
    bool canExchange;
  } const cases[] = {{0, 1, false}, {2, 1, false}, {3, 1, true}, {8, 2, true}, {9, 3, true}};
  for (const auto& c : cases) {
    Parts(1).Set(c.parts);
    Exchange().Select(1);
    EXPECT_EQ(Exchange().TargetShip().Value(), 5);
    EXPECT_EQ(Exchange().ExchangeAmount().Value(), c.amount) << c.parts;
    EXPECT_EQ(Exchange().CanExchange().Value(), c.canExchange) << c.parts;
    EXPECT_FALSE(Exchange().CanIncreaseAmount().Value()) << c.parts;
  }
  Exchange().AdjustAmount(-1);
  EXPECT_TRUE(Exchange().CanIncreaseAmount().Value());
  Exchange().Exchange();
  EXPECT_EQ(Parts(1).Value(), 3);
  EXPECT_EQ(Parts(5).Value(), 2);
  EXPECT_EQ(Exchange().ExchangeAmount().Value(), 2);
  EXPECT_FALSE(Exchange().CanExchange().Value());
  EXPECT_THROW(Exchange().Exchange(), std::logic_error);
  EXPECT_EQ(Parts(1).Value(), 3);
}

TEST_F(ShipPartExchangeTest, TheLargestShipsHaveNothingToBecome) {
  Parts(16).Set(100);
  Exchange().Select(16);
  EXPECT_EQ(Exchange().TargetShip().Value(), std::nullopt);
  EXPECT_FALSE(Exchange().CanExchange().Value());
}

TEST_F(ShipPartExchangeTest, IsForThoseWhoHaveAFleet) {
  auto& unlock = Get<ShipPartExchangeUnlockModel>();
  for (int i = 1; i < ShipPartExchangeUnlockModel::UnlockDock; ++i) {
    EXPECT_FALSE(unlock.IsUnlocked().Value());
    Get<DocksPoolPersistence>().AddDock();
  }
  EXPECT_TRUE(unlock.IsUnlocked().Value());
  for (int i = 1; i < ShipPartExchangeUnlockModel::EnoughShips; ++i) {
    EXPECT_TRUE(unlock.IsLockedByNotEnoughShips().Value());
    Get<ShipsPoolPersistence>().AddShip(1, ShipDeliveryLocation::Inventory);
  }
  EXPECT_FALSE(unlock.IsLockedByNotEnoughShips().Value());
}

}  // namespace
}  // namespace varnholt
