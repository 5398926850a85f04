#include "game/balance/RewardType.h"
#include "game/battle/BattleMode.h"
#include "game/daily/missions/MissionDetailsDto.h"
#include "game/fleet/docks/DocksModelPool.h"
#include "game/fleet/shipyard/ShipyardShipModelPool.h"
#include "game/reports/analytics/AnalyticsBus.h"
#include "game/reports/analytics/AnalyticsKeys.h"
#include "game/reports/analytics/Diary.h"
#include "game/reports/analytics/IAnalyticsLogger.h"
#include "packages/dataplatform/payloads/LoginPayloads.h"
#include "tests/support/FleetGame.h"
#include "tests/support/Logs.h"

namespace varnholt {
namespace {

using testing::AllOf;
using testing::Contains;
using testing::ElementsAre;
using testing::EndsWith;
using testing::HasSubstr;
using testing::IsEmpty;

// The game reports while it is played; nobody looks at it.
class DiaryTest : public FleetGame {
 protected:
  std::vector<std::string> New() { return Get<Diary>().TakeNew(); }
  IAnalyticsLogger& Reports() { return Get<IAnalyticsLogger>(); }
};

TEST_F(DiaryTest, TellsOfFirstStepsDocksAndShips) {
  EXPECT_THAT(New(), IsEmpty());
  Get<TutorialPersistence>().ShipyardBuilt().Set(true);
  EXPECT_THAT(New(), ElementsAre(R"(ProgressionMilestone {"ProgressionMilestone":"TutorialStepCompleted",)"
                                 R"("Context":{"MilestoneId":"ShipyardBuilt"}})"));

  SetCash(1e9);
  Get<DocksModelPool>().BuyDock();
  EXPECT_THAT(New(), ElementsAre(R"(ProgressionMilestone {"ProgressionMilestone":"DockBought",)"
                                 R"("Context":{"DockId":"2"}})"));

  Get<ShipPartsPersistence>().GetShipParts(1).Set(100);
  Get<ShipyardShipModelPool>().ShipItemModels()[0]->BuyShip();
  EXPECT_THAT(New(), Contains(R"(EconomyTransaction {"Received":[{"Amount":1.0,"Type":"Ship",)"
                              R"("Context":{"Type":"Skiff"}}],"Spent":[{"Amount":10.0,"Type":)"
                              R"("Blueprint","Context":{"Type":"Skiff"}}],"Source":"BuyShip",)"
                              R"("SourceContext":null})"));

  StartGame();
  EXPECT_THAT(New(), IsEmpty()) << "what a savegame remembers has been told";
}

// Each as the reports know it.
TEST_F(DiaryTest, NamesWhatIsWonAndBought) {
  const struct {
    RewardItem item;
    const char* context;
  } cases[]{
      {{RewardType::SoftCurrency, 0, 5}, "null"},
      {{RewardType::SoftCurrency, 7, 5}, R"({"Type":"7"})"},
      {{RewardType::InstantCashConsumable, 1010, 1}, R"({"Type":"4h"})"},
      {{RewardType::Energy, 2000, 15}, R"({"Type":"Smallenergy"})"},
      {{RewardType::ShipPartsChestsConsumable, 3000, 1}, R"({"Type":"Smallchest"})"},
      {{RewardType::BlueprintsConsumable, 3, 1}, R"({"Type":"Barge"})"},
  };
  for (const auto& [item, context] : cases) {
    Reports().LogSupercashSpent(item, 10, AnalyticsKeys::BuyIgp);
    EXPECT_THAT(New(), ElementsAre(AllOf(HasSubstr(std::string(R"(,"Context":)") + context + "}]"),
                                         HasSubstr(R"("Spent":[{"Amount":10.0,"Type":"PremiumCurrency")"))));
  }
}

TEST_F(DiaryTest, TellsWhereItCameFrom) {
  const std::vector<RewardItem> gold{{RewardType::SoftCurrency, 0, 5}};
  IAnalyticsLogger& log = Reports();
  log.LogBattleRewards(gold, BattleMode::Adventure, 3, 5);
  log.LogBattleRewards(gold, BattleMode::Saga, 3, 5);
  log.LogMissionRewards(gold, {12, {}, {}});
  log.LogMissionRewards(gold, {4001, 4000, 0});
  log.LogCaptainCardAcquired(4, 2, 801, "Offer");
  log.LogMissionComplete(4000, 1);
  EXPECT_THAT(
      New(),
      ElementsAre(
          EndsWith(
              R"("BattleCompleted","SourceContext":{"BattleMode":"Adventure","Evolution":"0","Level":"3"}})"),
          EndsWith(R"("BattleCompleted","SourceContext":{"BattleMode":"Saga","Level":"3"}})"),
          EndsWith(R"("MissionReward","SourceContext":{"Bundle":null,"Mission":null,"MissionId":"12"}})"),
          EndsWith(R"("SourceContext":{"Bundle":"BundleDock","Mission":"0","MissionId":"4001"}})"),
          EndsWith(R"("Cards":"1","Rank":"2"}}],"Spent":[],"Source":"BuyIap","SourceContext":)"
                   R"({"IapId":"801","IapName":"Offer"}})"),
          EndsWith(
              R"("MissionCompleted","Context":{"Bundle":"BundleDock","Mission":"1","MissionId":"4002"}})")));
  EXPECT_THROW(log.LogMissionComplete(4000, 1000), std::out_of_range);
}

TEST(AnalyticsBusTest, ReportsAnEventWithoutANameAndSendsItAllTheSame) {
  LogLines log;
  Diary diary(nullptr);
  AnalyticsBus(diary, log).Publish(LoginRequestedEventPayload());
  EXPECT_THAT(log.lines, ElementsAre(R"(GetEventName for LoginRequestedEventPayload is empty or )"
                                     R"(null for payload: {"Trigger":"","Context":{}})"));
  EXPECT_THAT(diary.TakeNew(), ElementsAre(R"( {"Trigger":"","Context":{}})"));
}

}  // namespace
}  // namespace varnholt
