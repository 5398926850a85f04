#include "game/economy/CaptainCashPersistence.h"
#include "game/economy/EnergyPersistence.h"
#include "game/economy/boosts/BoostPool.h"
#include "game/rewards/gifts/ConsumablePool.h"
#include "game/shop/BundlePool.h"
#include "tests/support/FleetGame.h"

namespace varnholt {
namespace {

class BundlesTest : public FleetGame {
 protected:
  // Buys the first of its kind with five gems more than it costs.
  BundleData Buy(IGPType type) {
    auto& gems = Get<SuperCashPersistence>();
    BundleModel& bundle = *Get<BundlePool>().GetPurchasableModels(type).front();
    gems.CheatSetAmount(bundle.Data().SuperCashCost - 1);
    EXPECT_FALSE(bundle.CanBuy());
    gems.CheatSetAmount(bundle.Data().SuperCashCost + 5);
    EXPECT_TRUE(bundle.CanBuy());
    bundle.Purchase();
    EXPECT_EQ(gems.Amount().Value(), 5);
    return bundle.Data();
  }
};

TEST_F(BundlesTest, GemsBuyExactlyWhatTheShelfSays) {
  const double energy = Get<EnergyPersistence>().Amount().Value();
  const BundleData flasks = Buy(IGPType::Energy);
  EXPECT_EQ(Get<EnergyPersistence>().Amount().Value(), energy + flasks.Item.Amount);

  const double coins = Get<CaptainCashPersistence>().Amount().Value();
  const BundleData pouch = Buy(IGPType::CaptainCash);
  EXPECT_EQ(Get<CaptainCashPersistence>().Amount().Value(), coins + pouch.Item.Amount);

  const double cash = Cash();
  const BundleData hours = Buy(IGPType::InstantCash);
  EXPECT_GT(Cash(), cash);
  EXPECT_EQ(Cash(),
            cash + Get<ConsumablePool>().GetInstantCashConsumable(hours.Id).InstantCashAmount().Value());

  int chests = 0, boosts = 0;
  Disposer life;
  Get<ShipPartsChestModel>().ChestOpened().Subscribe(life, [&] { ++chests; });
  Get<BoostTriggers>().BoostPurchased().Subscribe(life, [&] { ++boosts; });
  Buy(IGPType::Chests);
  EXPECT_EQ(chests, 1);
  const BundleData wind = Buy(IGPType::Boosts);
  EXPECT_EQ(boosts, 1);
  EXPECT_EQ(Get<BoostPool>().BoostFactor().Value(),
            Get<BoostsBundlesConfig>().GetPackage(wind.Id).Multiplier);
}

TEST_F(BundlesTest, EachIsFoundByItsIdAlone) {
  auto& pool = Get<BundlePool>();
  for (const auto type :
       {IGPType::InstantCash, IGPType::Energy, IGPType::Chests, IGPType::Boosts, IGPType::CaptainCash}) {
    std::set<double> prices;
    for (BundleModel* bundle : pool.GetPurchasableModels(type)) {
      EXPECT_EQ(&pool.GetPurchasableModel(bundle->Id()), bundle) << bundle->Id();
      prices.insert(bundle->SuperCashCost());
    }
    EXPECT_GT(prices.size(), 1u) << "each has its own price";
  }
  EXPECT_FALSE(pool.ContainsItem(1));
  EXPECT_THROW(pool.GetPurchasableModel(1), std::out_of_range);
}

TEST_F(BundlesTest, WhatIsOnlyWonIsNotForSale) {
  for (const BundleModel* bundle : Get<BundlePool>().GetPurchasableModels(IGPType::InstantCash))
    EXPECT_GT(bundle->Data().SuperCashCost, 0) << bundle->Data().Id;
}

}  // namespace
}  // namespace varnholt
