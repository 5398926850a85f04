#include "game/island/fog/FogSectionModel.h"
#include "tests/support/FleetGame.h"

namespace varnholt {
namespace {

class FogSectionModelTest : public FleetGame {
 protected:
  FogSectionModel Fog() {
    return FogSectionModel(_game->Lifetime(), Get<IslandPersistence>(), Get<CashPersistence>());
  }
};

TEST_F(FogSectionModelTest, GoldLiftsOneSectionAfterTheOther) {
  FogSectionModel fog = Fog();
  SetCash(999999);
  EXPECT_FALSE(fog.CanBuyNextSection().Value());
  EXPECT_THROW(fog.BuyNextSection(), std::logic_error);
  EXPECT_EQ(Cash(), 999999);
  SetCash(1e6);
  EXPECT_TRUE(fog.ShouldShowTutorialArrow().Value());
  fog.BuyNextSection();
  EXPECT_EQ(Cash(), 0);
  EXPECT_TRUE(fog.IsSectionUnlocked(1));
  EXPECT_FALSE(fog.IsSectionUnlocked(2));

  SetCash(1e20);
  EXPECT_TRUE(fog.CanBuyNextSection().Value());
  EXPECT_FALSE(fog.ShouldShowTutorialArrow().Value()) << "it is known by now";
  for (int section = 2; section <= 6; ++section) {
    EXPECT_EQ(fog.NextSectionToUnlock().Value(), section);
    fog.BuyNextSection();
  }
  EXPECT_EQ(fog.NextSectionToUnlock().Value(), 6);
  EXPECT_FALSE(fog.CanBuyNextSection().Value());
  const double gold = Cash();
  EXPECT_THROW(fog.BuyNextSection(), std::out_of_range);
  EXPECT_EQ(Cash(), gold);

  StartGame();
  EXPECT_EQ(Get<IslandPersistence>().MaxSectionUnlocked().Value(), 6);
}

}  // namespace
}  // namespace varnholt
