#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/app/ReactiveDispatcher.h"
#include "base/reactive/Disposer.h"
#include "game/economy/purchases/IapPersistence.h"

namespace varnholt {
namespace {

TEST(IapPersistenceTest, RemembersEachPurchaseAndTheFirstTimeOfAnOffer) {
  Disposer life;
  DateTime now{100};
  Scheduler scheduler([&now] { return now; });
  IapSavegame savegame;
  ReactiveDispatcher dispatcher;
  const WallClock clock(scheduler, dispatcher, life);
  IapPersistence purchases(life, savegame, clock);

  const auto& isPurchased = purchases.GetIsPurchased(7);
  EXPECT_FALSE(isPurchased.Value());
  for (const std::int32_t id : {7, 9, 7}) {
    purchases.AddPurchasedIap(id);
    EXPECT_TRUE(isPurchased.Value());
  }
  EXPECT_THAT(savegame.PurchaseIapIds, testing::ElementsAre(7, 9, 7));

  const auto& unlocked = purchases.GetUnlockedTime(12);
  EXPECT_FALSE(unlocked.Value());
  purchases.SetOfferUnlockedTime(12);
  now = {200};
  purchases.SetOfferUnlockedTime(12);
  EXPECT_EQ(unlocked.Value(), DateTime{100});
  EXPECT_EQ(savegame.OfferUnlockedTimes.at(12).Serialized, 100);
}

}  // namespace
}  // namespace varnholt
