#include <set>

#include "game/balance/RewardType.h"
#include "game/fleet/captains/CaptainsGatchaModel.h"
#include "game/fleet/captains/CaptainsUnlockModel.h"
#include "game/rewards/ICaptainRewardOverlayDtoFactory.h"
#include "game/rewards/gifts/IRewardProcessor.h"
#include "tests/support/FleetGame.h"

namespace varnholt {
namespace {

class CaptainDrawsTest : public FleetGame {
 protected:
  CaptainsGatchaModel& Draws() { return Get<CaptainsGatchaModel>(); }
  CaptainModel& Captain(std::int32_t id) { return Get<CaptainsPool>().GetCaptain(id); }
  double Coins() { return Remembered().CaptainCashSavegame.Amount; }
  void SetCoins(double amount) { Get<CaptainCashPersistence>().CheatSetAmount(amount); }
  std::int32_t Cards() {
    std::int32_t cards = 0;
    for (const auto& [id, captain] : Get<CaptainsPool>().CaptainModels()) cards += captain->TotalOwnedCards();
    return cards;
  }
};

TEST_F(CaptainDrawsTest, ACardIsPaidOnce) {
  std::int32_t starsBefore = -1;
  Draws().ShowWonCard().Subscribe(_game->Lifetime(), [&](const CaptainModel* won) {
    starsBefore = won->Stars().Value() + won->OwnedCards().Value();
  });
  SetCoins(Draws().Cost());
  EXPECT_TRUE(Draws().CanBuy().Value());
  AwaitSaves();
  Draws().Buy();
  Kill();
  EXPECT_EQ(starsBefore, 0) << "who sees the card turn sees the captain as she was";
  EXPECT_EQ(Cards(), 1);
  EXPECT_EQ(Coins(), 0);

  Draws().Buy();
  EXPECT_EQ(Cards(), 1);
  EXPECT_EQ(Coins(), 0);
  EXPECT_EQ(_log.errors, std::vector<std::string>{"Trying to buy without cash"});
}

TEST_F(CaptainDrawsTest, SomeCaptainsComeInAnotherWayFirst) {
  const auto drawn = [this] {
    std::set<std::int32_t> captains;
    for (int i = 0; i < 500; ++i) captains.insert(Get<CaptainsGatchaChooser>().ChooseReward(1));
    return captains;
  };
  const std::size_t all = Get<CaptainsData>().Captains().size();
  const auto expectChances = [this, all](bool marit) {  // of this very draw
    const auto chances = Draws().GetChances();
    EXPECT_EQ(chances.size(), all);
    float sum = 0;
    for (const auto& [captain, chance] : chances) {
      sum += chance;
      EXPECT_EQ(chance > 0, captain == 1 ? marit : captain != 4) << captain;
    }
    EXPECT_NEAR(sum, 100, 1e-3);
  };
  expectChances(false);
  std::set<std::int32_t> captains = drawn();
  EXPECT_EQ(captains.size(), all - 2);
  EXPECT_FALSE(captains.contains(1) || captains.contains(4));

  Get<IRewardProcessor>().ProcessReward({.RewardType = RewardType::Captain, .SubType = 1, .Amount = 1},
                                        false);
  captains = drawn();
  EXPECT_TRUE(captains.contains(1));
  EXPECT_FALSE(captains.contains(4));
  expectChances(true);
}

TEST_F(CaptainDrawsTest, TheFirstCardOpensTheTavern) {
  const auto& tavern = Get<CaptainsUnlockModel>();
  EXPECT_FALSE(tavern.IsUnlocked().Value());
  Get<CaptainsPoolPersistence>().GetCaptainPersistence(3).AddCards(1);
  EXPECT_TRUE(tavern.IsUnlocked().Value()) << "it needs no star";
  EXPECT_FALSE(tavern.IsBuilt().Value());
}

TEST_F(CaptainDrawsTest, ANewStarIsCelebratedWithWhatItChanges) {
  CaptainModel& captain = Captain(1);
  captain.AddCards(1 + 2);
  captain.AddCards(2);
  const RewardOverlayDto reward = Get<ICaptainRewardOverlayDtoFactory>().CreateRankUpRewardDto(1);
  const auto& shown = std::get<CaptainRankRewardOverlayDto>(reward.RewardOverlayContent);
  const auto icons = [](const std::string& text, const std::string& icon) {
    int count = 0;
    for (std::size_t at = 0; (at = text.find(icon, at)) != std::string::npos; ++at) ++count;
    return count;
  };
  for (const auto& [stars, filled] : {std::pair{shown.PreviousStars, 1}, {shown.CurrentStars, 2}}) {
    EXPECT_EQ(icons(stars, "\"icon_star\""), filled);
    EXPECT_EQ(icons(stars, "<sprite"), 4);
  }
  EXPECT_EQ(shown.PreviousMaxLevel, 20);
  EXPECT_EQ(shown.CurrentMaxLevel, 30);
  EXPECT_EQ(shown.PreviousAbilityDescription, "Carries 32% more");
  EXPECT_EQ(shown.CurrentAbilityDescription, "Carries <color=#00FF00FF>50%</color> more");
}

}  // namespace
}  // namespace varnholt
