#include "game/fleet/shipyard/ShipyardModel.h"
#include "game/fleet/shipyard/ShipyardShipModelPool.h"
#include "game/fleet/shipyard/ShipyardTutorialModel.h"
#include "tests/support/FleetGame.h"

namespace varnholt {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;
using testing::Optional;

class ShipyardTest : public FleetGame {
 protected:
  ShipyardModel& Yard() { return Get<ShipyardModel>(); }
  ShipyardTutorialModel& Guide() { return Get<ShipyardTutorialModel>(); }
  ShipyardShipModel& Type(std::int32_t type) {
    for (const auto& model : Get<ShipyardShipModelPool>().ShipItemModels())
      if (model->ShipType() == type) return *model;
    throw std::out_of_range("no such ship");
  }
  void SetParts(std::int32_t type, std::int32_t parts) {
    Get<ShipPartsPersistence>().GetShipParts(type).Set(parts);
  }
  // Without the chests that come with them.
  void AddDocks(int count) {
    auto& parts = Get<ShipPartsPersistence>();
    const std::int32_t skiff = parts.GetShipParts(1).Value(), tug = parts.GetShipParts(2).Value();
    for (int i = 0; i < count; ++i) Get<DocksPoolPersistence>().AddDock();
    SetParts(1, skiff);
    SetParts(2, tug);
  }
};

TEST_F(ShipyardTest, BuildsIntoAFreeDockOrElseIntoTheInventory) {
  ShipyardShipModel& skiff = Type(1);
  SetParts(1, skiff.PartsNeeded() - 1);
  EXPECT_FALSE(skiff.CanBuy().Value());
  EXPECT_THROW(skiff.BuyShip(), std::logic_error);
  EXPECT_EQ(skiff.Parts().Value(), skiff.PartsNeeded() - 1);

  SetParts(1, 2 * skiff.PartsNeeded());
  EXPECT_TRUE(skiff.CanBuy().Value());
  EXPECT_TRUE(skiff.ShowConfirmationBuyToInventory().Value());
  AddDocks(1);
  EXPECT_FALSE(skiff.ShowConfirmationBuyToInventory().Value());
  const ShipPersistence& docked = skiff.BuyShip();
  EXPECT_EQ(docked.ShipLocation().Value(), ShipLocation::Docked);
  EXPECT_EQ(Get<DocksPoolPersistence>().GetDockIndex(docked.Id()), 1);
  EXPECT_TRUE(skiff.ShowConfirmationBuyToInventory().Value());
  EXPECT_EQ(skiff.BuyShip().ShipLocation().Value(), ShipLocation::Inventory);
  EXPECT_EQ(skiff.Parts().Value(), 0);
  EXPECT_FALSE(skiff.CanAfford().Value());
  EXPECT_EQ(Pool().ShipModels().Count(), 3);
}

TEST_F(ShipyardTest, NeedsPlans) {
  SetParts(5, 1000);
  EXPECT_TRUE(Type(5).CanAfford().Value());
  EXPECT_FALSE(Type(5).CanBuy().Value());
  EXPECT_FALSE(Type(1).CanExchange().Value());
  Get<ShipBlueprintPersistence>().AddBlueprint(5);
  EXPECT_TRUE(Type(5).CanBuy().Value());
  EXPECT_TRUE(Type(1).CanExchange().Value());  // into parts of the next small ship
}

TEST_F(ShipyardTest, ProposesTheLatestShipForTheLastEmptyDock) {
  const auto best = [this] { return Yard().BestShipReadyToBuy().Value(); };
  SetParts(1, 1000);
  SetParts(2, 1000);
  EXPECT_EQ(best(), std::nullopt);
  AddDocks(1);
  EXPECT_THAT(best(), Optional(1));
  SetParts(5, 1000);
  EXPECT_THAT(best(), Optional(5));
  SetParts(9, 1000);
  SetParts(5, 0);
  SetParts(5, 1000);  // ready last, but known before
  EXPECT_THAT(best(), Optional(9));
  AddDocks(1);  // of middle size
  EXPECT_THAT(best(), Optional(2));
}

TEST_F(ShipyardTest, OpensWhereMostDocksWaitForAShip) {
  EXPECT_EQ(Yard().MostNeededSize(), SizeType::S);  // none does
  AddDocks(5);                                      // S, M, M, L, XL
  EXPECT_EQ(Yard().MostNeededSize(), SizeType::M);
  Yard().SetFilter(SizeType::L);
  EXPECT_EQ(Yard().MostNeededSize(), SizeType::M);
  AddDocks(4);  // S, M, L, XL
  First().ToInventory();
  EXPECT_EQ(Yard().MostNeededSize(), SizeType::S);  // three of each, S comes first
  Yard().SetFilter(SizeType::M);
  EXPECT_EQ(Yard().MostNeededSize(), SizeType::M);
}

TEST_F(ShipyardTest, NewPlansAreSeenWithTheirSize) {
  Get<ShipBlueprintPersistence>().AddBlueprint(5);  // small, and that is what the panel shows
  Get<ShipBlueprintPersistence>().AddBlueprint(6);
  EXPECT_THAT(Yard().UnseenShips().Items(), ElementsAre(5, 6));
  Yard().SetFilter(SizeType::S);
  EXPECT_THAT(Yard().UnseenShips().Items(), ElementsAre(6));
  StartGame();
  EXPECT_THAT(Yard().UnseenShips().Items(), IsEmpty());
}

TEST_F(ShipyardTest, ArrowsLeadFromTheSecondDockToTheSecondShip) {
  const auto arrows = [this] {
    return std::array{Guide().ShouldShowTutorialArrowOnBuildButton().Value(),
                      Guide().ShouldShowTutorialArrowOnBuilding().Value(),
                      Guide().ShouldShowTutorialArrowOnBuy().Value()};
  };
  const auto& done = Get<TutorialPersistence>();
  EXPECT_FALSE(Yard().IsUnlocked().Value());
  EXPECT_THAT(arrows(), ElementsAre(false, false, false));
  AddDocks(1);
  done.FirstDockBought().Set(true);
  EXPECT_TRUE(Yard().IsUnlocked().Value());
  EXPECT_THAT(arrows(), ElementsAre(true, false, true));
  done.ShipyardBuilt().Set(true);
  EXPECT_TRUE(Yard().IsBuilt().Value());
  EXPECT_THAT(arrows(), ElementsAre(false, true, true));
  Guide().SetShipyardOpen(true);
  EXPECT_THAT(arrows(), ElementsAre(false, false, true));
  SetParts(1, 10);
  Type(1).BuyShip();
  Guide().SetShipyardOpen(false);
  EXPECT_THAT(arrows(), ElementsAre(false, false, false));
  EXPECT_TRUE(Guide().ShipyardTutorialComplete());
}

TEST_F(ShipyardTest, TheInventoryOpensWithAChoiceOfShipsOrWhenOneWaitsThere) {
  EXPECT_FALSE(Guide().InventoryUnlocked().Value());
  SetParts(2, 13);
  Type(2).BuyShip();  // no dock of her size
  EXPECT_TRUE(Guide().InventoryUnlocked().Value());
  Pool().ShipModels()[1]->Sell();
  EXPECT_FALSE(Guide().InventoryUnlocked().Value());
  Get<ShipBlueprintPersistence>().AddBlueprint(5);
  EXPECT_TRUE(Guide().InventoryUnlocked().Value());
}

}  // namespace
}  // namespace varnholt
