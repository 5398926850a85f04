#include "game/fleet/docks/DocksModelPool.h"
#include "tests/support/FleetGame.h"

namespace varnholt {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;

class DocksTest : public FleetGame {
 protected:
  void Buy() {
    SetCash(Pool().DockPrice().Value());
    Pool().BuyDock();
  }
  DocksModelPool& Pool() { return Get<DocksModelPool>(); }
  DocksPoolPersistence& Docks() { return Get<DocksPoolPersistence>(); }
  const std::vector<SizeType>& Free() { return Pool().CurrentAvailableDocksTypes().Value(); }
  auto& Records() { return Remembered().DocksPoolSavegame.DockSavegames; }
};

TEST_F(DocksTest, ADockCostsWhatItsSignSays) {
  const double price = Pool().DockPrice().Value();
  EXPECT_EQ(price, Get<DocksData>().GetBuyCost(1));
  SetCash(price - 1);
  EXPECT_FALSE(Pool().CanBuy().Value());
  EXPECT_THROW(Pool().BuyDock(), std::logic_error);
  EXPECT_EQ(Cash(), price - 1);
  EXPECT_EQ(Records().size(), 1u);

  SetCash(price);
  EXPECT_TRUE(Pool().CanBuy().Value());
  Pool().BuyDock();
  EXPECT_EQ(Cash(), 0);
  EXPECT_EQ(Remembered().StatisticsSavegame.GoldSpentLifetime, price);
  EXPECT_EQ(Pool().Count().Value(), 2);
  EXPECT_EQ(Pool().DockPrice().Value(), Get<DocksData>().GetBuyCost(2));
  EXPECT_FALSE(Pool().CanBuy().Value());

  StartGame();
  EXPECT_EQ(Pool().Count().Value(), 2) << "a bought dock is remembered";
}

TEST_F(DocksTest, AShipTakesTheFirstFreeDockOfItsSize) {
  EXPECT_THAT(Free(), IsEmpty());
  EXPECT_THROW(Docks().GetFirstAvailableDockFor(SizeType::S), std::logic_error);
  for (int i = 0; i < 3; ++i) Buy();
  EXPECT_THAT(Free(), ElementsAre(SizeType::S, SizeType::M, SizeType::M));

  DockPersistence& dock = Docks().GetFirstAvailableDockFor(SizeType::M);
  EXPECT_EQ(dock.DockIndex(), 2);
  dock.DockedShipId().Set("Second");
  EXPECT_EQ(Docks().GetDockIndex("Second"), 2);
  EXPECT_EQ(std::next(Records().begin(), 2)->DockedShipId, "Second");
  EXPECT_THAT(Free(), ElementsAre(SizeType::S, SizeType::M));
  EXPECT_EQ(Docks().GetFirstAvailableDockFor(SizeType::M).DockIndex(), 3);

  Docks().GetDockPersistence(0).DockedShipId().Set("");
  EXPECT_THAT(Free(), ElementsAre(SizeType::S, SizeType::M, SizeType::S));
  EXPECT_EQ(Docks().GetFirstAvailableDockFor(SizeType::S).DockIndex(), 0);
  EXPECT_THROW(Docks().GetDockIndex("FirstShip"), std::logic_error);
  EXPECT_THROW(Docks().GetDockPersistence(4), std::out_of_range);
}

TEST_F(DocksTest, ADockWhoseShipIsGoneIsFreeAgain) {
  Records() = {{1, "FirstShip"}, {2, "Sunk"}, {1, ""}};
  StartGame();
  EXPECT_THAT(_log.errors, ElementsAre("Non-Existent ship assigned to dock fail safe"));
  EXPECT_EQ(std::next(Records().begin())->DockedShipId, "");
  EXPECT_THAT(Free(), ElementsAre(SizeType::M, SizeType::S));
  EXPECT_EQ(Docks().GetDockIndex("FirstShip"), 0);
}

TEST_F(DocksTest, AnIslandWithMoreThanThereAreSellsNoMore) {
  const auto all = static_cast<std::size_t>(Get<DocksData>().GetMaxDocks());
  Records() = {{1, "FirstShip"}};
  Records().resize(all + 1, {1, ""});
  StartGame();
  SetCash(1e300);
  EXPECT_TRUE(Pool().MaxDocks().Value());
  EXPECT_FALSE(Pool().CanBuy().Value());
  EXPECT_THROW(Pool().BuyDock(), std::logic_error);
  EXPECT_THAT(_log.errors, IsEmpty());
}

TEST_F(DocksTest, ADockWithoutASizeHasTheOneItWasBoughtWith) {
  Records() = {{9, "FirstShip"}, {0, ""}};
  StartGame();
  EXPECT_EQ(Docks().GetDockPersistence(0).DockSize(), Get<DocksData>().GetDockType(0));
  EXPECT_EQ(Docks().GetDockPersistence(1).DockSize(), Get<DocksData>().GetDockType(1));
}

TEST_F(DocksTest, AShipWithoutItsDockIsStored) {
  auto& ships = Remembered().ShipsPoolSavegame.ShipSavegames;
  ships.push_back({"Adrift", 1, 1, {}, false, ShipLocation::Sailing});
  ships.push_back({"Stored", 1, 1, {}, false, ShipLocation::Inventory});
  StartGame();
  EXPECT_THAT(_log.errors, ElementsAre("Ship Moved To Inventory fail safe."));
  EXPECT_EQ(std::next(ships.begin())->ShipLocation, ShipLocation::Inventory);
  EXPECT_EQ(FirstRecord().ShipLocation, ShipLocation::Docked);
}

// An island may come from a phone with a newer game.
TEST_F(DocksTest, AShipThatNobodyKnowsIsRiggedAsOneThatCanSail) {
  auto& ships = Remembered().ShipsPoolSavegame.ShipSavegames;
  ships.push_back({"Steamer", 99, 4, {}, false, ShipLocation::Inventory});
  ships.push_back({"Legend", 2, 9999, {}, false, ShipLocation::Inventory});
  StartGame();
  EXPECT_THAT(_log.errors, ElementsAre("Unknown ship fail safe", "Unknown ship fail safe"));
  EXPECT_EQ(Get<ShipModelPool>().GetShipModel("Steamer")->ShipType(), 1);
  EXPECT_EQ(Get<ShipModelPool>().GetShipModel("Steamer")->Level.Level().Value(), 4);
  EXPECT_TRUE(Get<ShipModelPool>().GetShipModel("Legend")->Level.IsMaxLevel());
}

TEST_F(DocksTest, NewShipsGoWhereTheyAreSent) {
  ShipsPoolPersistence& ships = Get<ShipsPoolPersistence>();
  EXPECT_THROW(ships.AddShip(1, ShipDeliveryLocation::Dock), std::logic_error);
  EXPECT_EQ(Remembered().ShipsPoolSavegame.ShipSavegames.size(), 1u) << "no dock, no ship";
  Buy();
  ShipPersistence& stored = ships.AddShip(1, ShipDeliveryLocation::Inventory);
  EXPECT_THAT(Free(), ElementsAre(SizeType::S));
  ShipPersistence& docked = ships.AddShip(1, ShipDeliveryLocation::Dock);
  EXPECT_THAT(Free(), IsEmpty());
  EXPECT_EQ(Docks().GetDockIndex(docked.Id()), 1);
  EXPECT_NE(stored.Id(), docked.Id());

  ships.DeletePersistence(stored);
  stored.Level().Set(7);  // who still holds it does no harm
  EXPECT_EQ(ships.ShipsCount().Value(), 2);
  const std::string id = docked.Id();
  StartGame();
  EXPECT_EQ(Get<ShipsPoolPersistence>().ShipsCount().Value(), 2);
  ASSERT_TRUE(Get<ShipsPoolPersistence>().GetShipPersistence(id));
  EXPECT_EQ(Get<ShipsPoolPersistence>().GetShipPersistence(id)->ShipLocation().Value(), ShipLocation::Docked);
}

TEST_F(DocksTest, TheIslandHasRoomForSoMany) {
  while (!Pool().MaxDocks().Value()) Buy();
  EXPECT_EQ(Pool().Count().Value(), Get<DocksData>().GetMaxDocks());
  EXPECT_EQ(Pool().DockPrice().Value(), Get<DocksData>().GetBuyCost(Get<DocksData>().GetMaxDocks() - 1));
  SetCash(Pool().DockPrice().Value());
  EXPECT_FALSE(Pool().CanBuy().Value());
  EXPECT_THROW(Pool().BuyDock(), std::logic_error);
}

}  // namespace
}  // namespace varnholt
