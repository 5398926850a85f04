#include "tests/support/FleetGame.h"

namespace varnholt {
namespace {

// Ships between the docks, the inventory and their buyer.
class MovesTest : public FleetGame {
 protected:
  const std::string& Docked(std::int32_t dock) {
    return Get<DocksPoolPersistence>().GetDockPersistence(dock).DockedShipId().Value();
  }
};

TEST_F(MovesTest, AShipLeavesItsDockAndComesBack) {
  for (const std::int32_t level : {19, 20}) {
    SCOPED_TRACE(level);
    NewGame();
    First().SavedShip.Level().Set(level);
    First().State.StartRoute();
    Play(20);
    First().ToInventory();
    EXPECT_EQ(Docked(0), "");
    Play(200);
    EXPECT_EQ(First().Location().Value(), ShipLocation::Inventory);
    EXPECT_EQ(Cash(), 0) << "its cargo never came home";
    First().State.StartRoute();
    EXPECT_FALSE(First().Route.InProgress().Value());

    StartGame();
    Sleep(3600);
    EXPECT_EQ(First().Location().Value(), ShipLocation::Inventory);
    First().ToDock();
    EXPECT_EQ(Docked(0), First().Id());
    Play(2);
    EXPECT_EQ(First().IsAutomated().Value(), level == 20) << "its crew knows the way";
    EXPECT_EQ(First().Route.InProgress().Value(), level == 20);
    Sleep(1);
    EXPECT_EQ(First().Route.InProgress().Value(), level == 20) << "the lost trip is not taken up again";
  }
}

TEST_F(MovesTest, AShipGoesOnlyWhereThereIsRoom) {
  Pool();
  ShipPersistence& second = Get<ShipsPoolPersistence>().AddShip(1, ShipDeliveryLocation::Inventory);
  ShipModel& ship = *Pool().GetShipModel(second.Id());
  EXPECT_THROW(ship.ToDock(), std::logic_error);
  EXPECT_EQ(ship.Location().Value(), ShipLocation::Inventory);
  First().ToInventory();
  ship.ToDock();
  EXPECT_EQ(Docked(0), ship.Id());
}

TEST_F(MovesTest, ASoldShipGivesItsPartsBack) {
  const auto& parts = Get<ShipPartsPersistence>().GetShipParts(1);
  parts.Set(3);
  Get<CaptainAssignmentsPersistence>().AddAssignment(2, First().Id());
  First().State.StartRoute();
  First().ToggleIsAutomated();
  Play(20);
  const ShipModelPool::Ship sold = Pool().ShipModels()[0];
  bool told = false;
  sold->OnSellShip().Subscribe(_game->Lifetime(), [&] { told = true; });
  sold->Sell();
  sold->Route.Cancel();  // who still holds it does no harm
  Play(200);

  EXPECT_TRUE(told);
  EXPECT_EQ(Remembered().ShipPartsPoolSavegame.ShipPartSavegames.front().ShipPartAmount, 13);
  EXPECT_EQ(Docked(0), "");
  EXPECT_TRUE(Remembered().CaptainAssignmentsSavegame.CaptainAssignments.empty());
  EXPECT_TRUE(Remembered().ShipsPoolSavegame.ShipSavegames.empty());
  EXPECT_EQ(Pool().ShipModels().Count(), 0);
  EXPECT_FALSE(Pool().GetShipModel("FirstShip"));
  EXPECT_EQ(Cash(), 0);
}

}  // namespace
}  // namespace varnholt
