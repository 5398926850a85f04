#include "game/shop/offers/OfferPool.h"
#include "tests/support/FleetGame.h"

namespace varnholt {
namespace {

using enum IapType;

class OffersTest : public FleetGame {
 protected:
  const OfferModel& Offer(IapType type) { return Get<OfferPool>().GetOffer(type); }
  bool CanBeHad(IapType type) { return Offer(type).Active().Value(); }
  void Buy(IapType type) { Get<IapPersistence>().AddPurchasedIap(Offer(type).Product().IapId); }
  void OpenShop() { Get<TutorialPersistence>().ShopOpenedAtLeastOnce().Set(true); }
};

TEST_F(OffersTest, WaitForWhoeverHasUseForThemAndAreMadeOnce) {
  const auto buyDocks = [this](std::int32_t count) {
    while (Get<DocksPoolPersistence>().DocksCount().Value() < count) Get<DocksPoolPersistence>().AddDock();
  };
  buyDocks(4);
  const std::vector<std::pair<IapType, std::function<void()>>> steps{
      {PermanentDoubleBoost, [&] { buyDocks(5); }},
      {NoAds, [this] { Get<StatisticsPersistence>().IncreaseAdWatchedCount(); }},
      {ExtendIdleCash1, [this] { Get<TutorialPersistence>().IdleCashPanelClosedAtLeastOnce().Set(true); }},
      {ExtendIdleCash2, [this] { Buy(ExtendIdleCash1); }},
      {ExtendIdleCash3, [this] { Buy(ExtendIdleCash2); }},
      {StarterPack, [this] { OpenShop(); }},
      {Captain, [this] { Get<CaptainsPool>().GetCaptain(8).AddCards(1); }},
  };
  for (const auto& [type, reach] : steps) {
    const auto id = static_cast<std::int32_t>(type);
    EXPECT_FALSE(CanBeHad(type)) << id;
    reach();
    EXPECT_TRUE(CanBeHad(type)) << id;
  }
  for (const auto& [type, reach] : steps) {
    if (!Offer(type).IsPurchased().Value()) Buy(type);
    EXPECT_FALSE(CanBeHad(type)) << static_cast<std::int32_t>(type);
  }
  StartGame();
  for (const OfferModel& offer : Get<OfferPool>().AllOffers()) EXPECT_FALSE(offer.Active().Value());
}

TEST_F(OffersTest, NobodyPaysForACaptainWhoIsThere) {
  Get<CaptainsPool>().GetCaptain(8).AddStars(1);
  ASSERT_TRUE(CanBeHad(Captain));
  const std::int32_t offered = Get<CaptainIapConfig>().GetBundle(Offer(Captain).Product().IapId).CaptainId;
  Get<CaptainsPool>().GetCaptain(offered).AddStars(1);  // a mission brought her
  EXPECT_FALSE(CanBeHad(Captain));
}

TEST_F(OffersTest, TheStarterPackEndsAfterTwoDaysWhateverThePlayerDoes) {
  const auto hoursLeft = [this] {
    Play(1);
    return static_cast<double>(Offer(StarterPack).RemainingSeconds().Value()) / 3600;
  };
  EXPECT_EQ(hoursLeft(), 0);
  OpenShop();
  EXPECT_EQ(hoursLeft(), 48);
  Sleep(15 * 3600);  // past midnight
  EXPECT_NEAR(hoursLeft(), 33, 0.01);
  StartGame();
  EXPECT_NEAR(hoursLeft(), 33, 0.01) << "as before the restart";
  _now = _now - TimeSpan::FromSeconds(100 * 3600);
  Play(5);
  EXPECT_NEAR(hoursLeft(), 33, 0.01) << "on a clock that was set back";
  StartGame();
  EXPECT_NEAR(hoursLeft(), 33, 0.01) << "also from then on";
  Sleep(32.9 * 3600);
  EXPECT_TRUE(CanBeHad(StarterPack));
  Sleep(0.2 * 3600);
  EXPECT_FALSE(CanBeHad(StarterPack));
  StartGame();
  EXPECT_FALSE(CanBeHad(StarterPack)) << "not even for a moment";
}

}  // namespace
}  // namespace varnholt
