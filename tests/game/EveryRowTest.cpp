#include "base/records/JsonRecord.h"
#include "engine/render/Atlas.h"
#include "engine/storage/Assets.h"
#include "game/balance/DailyRewardsConfig.h"
#include "game/balance/ImportEntityProvider.h"
#include "game/balance/MissionsEntity.h"
#include "game/balance/RewardType.h"
#include "game/balance/SagaBattlesData.h"
#include "game/balance/ShipPartsGatchaData.h"
#include "game/battle/adventure/AdventureBattleData.h"
#include "game/battle/battlegrounds/AdventureCollectibleLocalizationService.h"
#include "game/daily/missions/MissionKind.h"
#include "game/daily/missions/MissionsData.h"
#include "game/daily/missions/MissionsDescriptionService.h"
#include "game/daily/treasures/BoostCardsPool.h"
#include "game/rewards/gifts/IRewardProcessor.h"
#include "game/rewards/gifts/RewardsDescriptionService.h"
#include "game/rewards/gifts/SpriteService.h"
#include "game/shop/BundlePool.h"
#include "game/shop/offers/OfferPool.h"
#include "tests/support/FleetGame.h"

namespace varnholt {
namespace {

// Whatever stands in a table reaches the player some day: it has words in each language and a picture, and
// what it promises is given.
class EveryRowTest : public FleetGame {
 protected:
  EveryRowTest() {
    _words.Single<AdventureCollectibleLocalizationService>();
    _words.Start();
  }
  void TearDown() override { EXPECT_TRUE(_log.errors.empty()) << _log.errors.front(); }

  template <class... F>
  void Says(const F&... texts) {
    for (const std::string& language : Get<Texts>().Languages()) {
      Get<Texts>().SetLanguage(language);
      for (const std::string& text : {std::string(texts())...})
        EXPECT_TRUE(!text.empty() && text.find('{') == std::string::npos) << language << ": " << text;
    }
  }
  void Shows(const std::string& picture) { EXPECT_TRUE(_art.Has(picture)) << picture; }
  void Pays(const RewardItem& item) {
    SCOPED_TRACE(testing::Message() << EnumHelper<RewardType>::NameOf(item.RewardType) << " "
                                    << item.SubType);
    Shows(Get<SpriteService>().GetRewardSprite(item.RewardType, item.SubType));
    const SavegameData before = Remembered();
    Get<IRewardProcessor>().ProcessReward(item, false);
    EXPECT_NE(ToJson(Remembered()), ToJson(before));
  }

  const Atlas _art{Assets().Folder("art")};
  Context _words{"Words", _game.get()};
  const RewardsDescriptionService& _rewardDescriptions = Get<RewardsDescriptionService>();
};

TEST_F(EveryRowTest, Missions) {
  const auto& missions = Get<MissionsData>();
  const auto& words = Get<MissionsDescriptionService>();
  for (const MissionsEntity::Param& row : Get<ImportEntityProvider>().GetEntity<MissionsEntity>().Params) {
    SCOPED_TRACE(row.MissionId);
    for (const auto& wanted : missions.GetMissionCompletionRequirements(row.MissionId)) {
      const MissionRequirementType type = wanted.RequirementType;
      Says([&] { return words.GetMissionDescription(type, wanted.SubType, wanted.RequiredValue); },
           [&] { return words.GetMissionProgressText(type, 0, wanted.RequiredValue); });
      Shows(MissionKind::Of(type).Look.icon);
    }
    for (const RewardItem& item : missions.GetRewardForMission(row.MissionId)) {
      Says([&] {
        return _rewardDescriptions.GetMissionsRewardsDescription(item.RewardType, item.SubType,
                                                                 static_cast<std::int32_t>(item.Amount));
      });
      Pays(item);
    }
  }
  for (const std::int32_t line : missions.GetMissionBundleIds())
    Says([&] { return words.GetMissionBundleName(line); });
}

TEST_F(EveryRowTest, DaysOfTheCalendarAndBattles) {
  for (const DailyRewardsMapping& gift : Get<DailyRewardsConfig>().DailyRewards) {
    SCOPED_TRACE(gift.Day);
    Says([&] {
      return _rewardDescriptions.GetDailyRewardsDescription(gift.RewardType, gift.SubItem, gift.Amount);
    });
    Pays({gift.RewardType, gift.SubItem, static_cast<double>(gift.Amount)});
  }
  const auto won = [this](const std::vector<RewardItem>& rewards) {
    for (const RewardItem& item : rewards) {
      Says([&] {
        return _rewardDescriptions.GetBattleRewardText(item.RewardType, item.Amount, item.SubType);
      });
      Pays(item);
    }
  };
  const auto& saga = Get<SagaBattlesData>();
  for (std::int32_t level = 1; level <= saga.GetMaxLevel(); ++level) {
    won(saga.GetReward(level));
    won(saga.GetReplayReward(level));
  }
  const auto& adventure = Get<AdventureBattleData>();
  for (std::int32_t level = 1; level <= adventure.BattlesPerAdventure(); ++level)
    won(adventure.GetReward(level));
}

TEST_F(EveryRowTest, OffersAndWhatGemsBuy) {
  for (const OfferModel& offer : Get<OfferPool>().AllOffers()) {
    const IapData& product = offer.Product();
    SCOPED_TRACE(product.IapName);
    Says([&] { return Get<Texts>().Get(product.IapName); }, [&] { return offer.Description(); });
    const OfferLook look = offer.Look();
    Shows(look.BubbleSprite);
    Shows(look.CharacterSprite);
    Shows(look.PromiseSprite);
    if (product.OfferContents.empty()) Says([&] { return offer.Promise(); });
    for (const RewardItem& item : product.OfferContents) {
      Says([&] { return _rewardDescriptions.GetRewardOfferTitle(item.RewardType, item.SubType); },
           [&] {
             return _rewardDescriptions.GetRewardOfferDescription(item.RewardType, item.Amount, item.SubType);
           });
      Pays(item);
    }
  }
  for (const IGPType type :
       {IGPType::InstantCash, IGPType::Energy, IGPType::Chests, IGPType::Boosts, IGPType::CaptainCash}) {
    const auto shelf = Get<BundlePool>().GetPurchasableModels(type);
    EXPECT_FALSE(shelf.empty());
    for (const BundleModel* bundle : shelf) {
      Shows(bundle->Data().Sprite);
      Pays(bundle->Data().Item);
    }
  }
}

TEST_F(EveryRowTest, CaptainsChestsAndShips) {
  const auto& captains = Get<CaptainsData>();
  for (const std::int32_t captain : captains.Captains()) {
    SCOPED_TRACE(captain);
    Says([&] { return captains.GetCaptainName(captain); },
         [&] { return Get<Texts>().Get(captains.GetCaptainFlavorTextLocaKey(captain)); },
         [&] {
           return Get<CaptainAbilityLocalizationService>().GetShortDescription(
               captains.GetAbilityByCaptainId(captain), captains.GetAbilityBaseValue(captain, 1),
               captains.GetDuration(captain));
         });
    for (const auto portrait :
         {CaptainPortraits::GetPortrait, CaptainPortraits::Small, CaptainPortraits::Unknown})
      Shows(portrait(captain));
    Pays({RewardType::Captain, captain, 1});
  }
  for (const std::int32_t chest : Get<ShipPartsGatchaData>().AllChestIds()) {
    Says([&] {
      return _rewardDescriptions.GetBattleRewardText(RewardType::ShipPartsChestsConsumable, 1, chest);
    });
    Pays({RewardType::ShipPartsChestsConsumable, chest, 1});
  }
  for (const std::int32_t ship : Get<ShipsData>().ShipTypesAvailable())
    Says([&] { return _rewardDescriptions.GetBattleRewardText(RewardType::BlueprintsConsumable, 1, ship); });
}

TEST_F(EveryRowTest, TreasuresAndFinds) {
  Get<CashPersistence>().Add(1e30);
  Get<SuperCashPersistence>().Add(1e6);
  for (const auto& treasure : Get<BoostCardsPool>().BoostCards()) {
    const BoostCardsMapping& data = treasure->Data();
    SCOPED_TRACE(data.Name);
    Says([&] { return Get<Texts>().Get(data.Name); });
    Shows(data.BoostCardPortrait);
    treasure->Acquire();
    treasure->Activate();
    EXPECT_EQ(treasure->BoostCardState().Value(), BoostCardStateType::Active);
  }
  for (std::int32_t tier = 1; tier <= 3; ++tier)
    for (const auto& [find, chance] : Get<AdventureBonusCollectibleData>().GetChanceTable(tier)) {
      SCOPED_TRACE(static_cast<std::int32_t>(find));
      Says([&, find = find] {
        return _words.Get<AdventureCollectibleLocalizationService>().GetOverviewLoca(find, tier, 0.1);
      });
      Shows(AdventureCollectiblesConfig::GetLook(find).Icon);
    }
}

}  // namespace
}  // namespace varnholt
