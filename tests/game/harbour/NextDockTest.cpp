#include "game/harbour/NextDockModel.h"
#include "tests/support/FleetGame.h"

namespace varnholt {
namespace {

using testing::Optional;

// Docks come in the sizes S, S, M, M, L.
TEST_F(FleetGame, TheNextDockSaysWhetherAShipCouldLieThere) {
  Context harbour("Harbour", _game.get());
  harbour.Single<NextDockModel::Surroundings>();
  harbour.Single<NextDockModel>();
  const auto& ship = harbour.Get<NextDockModel>().Ship();
  const auto buyDock = [this] { Get<DocksPoolPersistence>().AddDock(); };
  const auto setParts = [this](std::int32_t type, std::int32_t ships) {
    Get<ShipPartsPersistence>().GetShipParts(type).Set(ships * Get<ShipsData>().GetBuyCost(type));
  };
  EXPECT_THAT(ship.Value(), Optional(1)) << "she comes along";
  buyDock();
  EXPECT_THAT(ship.Value(), Optional(2));
  buyDock();
  EXPECT_THAT(ship.Value(), Optional(2)) << "there were parts for two";
  setParts(2, 1);
  Get<ShipsPoolPersistence>().AddShip(1, ShipDeliveryLocation::Inventory);
  EXPECT_EQ(ship.Value(), std::nullopt) << "she is for the dock that is empty";
  Get<ShipsPoolPersistence>().AddShip(2, ShipDeliveryLocation::Inventory);
  EXPECT_THAT(ship.Value(), Optional(2));

  buyDock();
  EXPECT_EQ(ship.Value(), std::nullopt);
  setParts(3, 1);
  EXPECT_EQ(ship.Value(), std::nullopt) << "nobody knows how to build her";
  Get<ShipBlueprintPersistence>().AddBlueprint(3);
  EXPECT_THAT(ship.Value(), Optional(3));
}

}  // namespace
}  // namespace varnholt
