#include <gtest/gtest.h>
#include <nlohmann/json.hpp>

#include "game/shell/savegame/Migrations.h"

namespace varnholt {
namespace {

using nlohmann::json;

// What each step makes of the part of a savegame that it knows.
struct Step {
  int version;
  const char *before, *after;
};
constexpr Step kSteps[] = {
    {2, R"({"CashSavegame":{"Cash":5}})", R"({"CashSavegame":{"Cash":5}})"},
    {3,
     R"({"TutorialSavegame":{"FirstTimeUserExperience":{"FirstRouteUnlocked":true}},
         "ShipsPoolSavegame":{"ShipSavegames":[{"ShipType":2,"Level":29},{"ShipType":1,"Level":99}]}})",
     R"({"TutorialSavegame":{"FirstTimeUserExperience":{"FirstRouteUnlocked":false,"FirstAutomationUnlocked":false}},
         "ShipsPoolSavegame":{"ShipSavegames":[{"ShipType":2,"Level":29},{"ShipType":1,"Level":99}]},
         "RateUsSavegame":{"HasSeenRateUsPanel":false}})"},
    {4, R"({"DocksPoolSavegame":{"DockSavegames":["a","b","c","d","e","f"]}})",
     R"({"DocksPoolSavegame":{"DockSavegames":["a","b","c","e","d","f"]},"IslandSavegame":{"MaxUnlockedSection":1}})"},
    {4, R"({"DocksPoolSavegame":{"DockSavegames":["a","b","c","d","e","f","g"]}})",
     R"({"DocksPoolSavegame":{"DockSavegames":["a","b","c","e","d","f",{"DockSize":2,"DockedShipId":""},"g"]},
         "IslandSavegame":{"MaxUnlockedSection":1}})"},
    {5, R"({"IdleSavegame":{"OfflineSeconds":3}})",
     R"({"IdleSavegame":{"OfflineSeconds":3,"UnclaimedIdleRoutes":[]}})"},
    {6,
     R"({"TutorialSavegame":{"FirstTimeUserExperience":{}},"StatisticsSavegame":{"AdsWatched":4},
         "ShipsPoolSavegame":{"ShipSavegames":[{"AssignedRouteSavegame":{"StartTimestamp":1,"Collected":true}}]}})",
     R"({"TutorialSavegame":{"FirstTimeUserExperience":{"AdBoostOpenedAtLeastOnce":false}},
         "StatisticsSavegame":{"AdsWatched":4},"IapSavegame":{"PurchaseIapIds":[]},
         "AdBoostSavegame":{"StartTimestamp":{"Serialized":0},"ActiveTime":0,"Factor":0},
         "SuperCashSavegame":{"SuperCash":0},
         "ShipsPoolSavegame":{"ShipSavegames":[{"AssignedRouteSavegame":{"SecondsLeft":0,"Collected":true}}]}})"},
    {7, R"({"TutorialSavegame":{"FirstTimeUserExperience":{}}})",
     R"({"TutorialSavegame":{"FirstTimeUserExperience":{"ShipBattlesOpenedAtLeastOnce":false}},
         "ShipBattlesSavegame":{"CurrentLevel":1,"BattleFormation":["","","","",""]}})"},
    {8,
     R"({"TutorialSavegame":{"FirstTimeUserExperience":{}},"EnergySavegame":{"Energy":3},
         "ShipyardSavegame":{"Level":5},"ShipBattlesSavegame":{"CurrentLevel":1}})",
     R"({"TutorialSavegame":{"FirstTimeUserExperience":{"SagaBattlesClosedAtLeastOnce":false,"ShopOpenedAtLeastOnce":false}},
         "EnergySavegame":{"Energy":3},"ShipPartsPoolSavegame":{"ShipPartSavegames":[]},
         "ShipBluePrintSavegame":{"UnlockedShipBlueprints":[1,2,3,4,6,7,5]},"ShipBattlesSavegame":{"CurrentLevel":51}})"},
    {9,
     R"({"TutorialSavegame":{"FirstTimeUserExperience":{"ShipBattlesOpenedAtLeastOnce":true,"SagaBattlesClosedAtLeastOnce":true}},
         "DocksPoolSavegame":{"DockSavegames":[1,2,3]},"ShipBattlesSavegame":{"CurrentLevel":4},
         "ShipPartsPoolSavegame":{"ShipPartSavegames":[{"ShipType":3,"ShipPartAmount":1}]}})",
     R"({"TutorialSavegame":{"FirstTimeUserExperience":{"ShipBattlesOpenedAtLeastOnce":true,
           "ShipBattlesTutorialComplete":true,"IdleCashPanelClosedAtLeastOnce":false}},
         "DocksPoolSavegame":{"DockSavegames":[1,2,3]},"ShipBattlesSavegame":{"CurrentLevel":4},
         "ShipPartsPoolSavegame":{"ShipPartSavegames":[{"ShipType":3,"ShipPartAmount":1},{"ShipType":2,"ShipPartAmount":20}]}})"},
    {9,
     R"({"TutorialSavegame":{"FirstTimeUserExperience":{"ShipBattlesOpenedAtLeastOnce":false,"SagaBattlesClosedAtLeastOnce":true}},
         "DocksPoolSavegame":{"DockSavegames":[1,2,3]},"ShipBattlesSavegame":{"CurrentLevel":1},
         "ShipPartsPoolSavegame":{"ShipPartSavegames":[{"ShipType":2,"ShipPartAmount":7}]}})",
     R"({"TutorialSavegame":{"FirstTimeUserExperience":{"ShipBattlesOpenedAtLeastOnce":false,
           "ShipBattlesTutorialComplete":false,"IdleCashPanelClosedAtLeastOnce":false}},
         "DocksPoolSavegame":{"DockSavegames":[1,2,3]},"ShipBattlesSavegame":{"CurrentLevel":1},
         "ShipPartsPoolSavegame":{"ShipPartSavegames":[{"ShipType":2,"ShipPartAmount":27}]}})"},
    {9,
     R"({"TutorialSavegame":{"FirstTimeUserExperience":{"ShipBattlesOpenedAtLeastOnce":true,"SagaBattlesClosedAtLeastOnce":true}},
         "DocksPoolSavegame":{"DockSavegames":[1,2,3]},"ShipBattlesSavegame":{"CurrentLevel":5},
         "ShipPartsPoolSavegame":{"ShipPartSavegames":[]}})",
     R"({"TutorialSavegame":{"FirstTimeUserExperience":{"ShipBattlesOpenedAtLeastOnce":true,
           "ShipBattlesTutorialComplete":true,"IdleCashPanelClosedAtLeastOnce":false}},
         "DocksPoolSavegame":{"DockSavegames":[1,2,3]},"ShipBattlesSavegame":{"CurrentLevel":5},
         "ShipPartsPoolSavegame":{"ShipPartSavegames":[]}})"},
    {10,
     R"({"TutorialSavegame":{"FirstTimeUserExperience":{"FirstShipBought":true}},"ShipBattlesSavegame":{"CurrentLevel":101},
         "ShipBluePrintSavegame":{"UnlockedShipBlueprints":[1,2]},
         "ShipsPoolSavegame":{"ShipSavegames":[{"HighestSeenRouteId":1,"AssignedRouteSavegame":{"Id":4}}]}})",
     R"({"TutorialSavegame":{"FirstTimeUserExperience":{"FirstShipBought":true,"ShipyardBuilt":true}},
         "ShipBattlesSavegame":{"CurrentLevel":101},"ShipBlueprintSavegame":{"UnlockedShipBlueprints":[1,2,8,10]},
         "ShipsPoolSavegame":{"ShipSavegames":[{"AssignedRouteSavegame":{}}]}})"},
    {10,
     R"({"TutorialSavegame":{"FirstTimeUserExperience":{"FirstShipBought":false}},"ShipBattlesSavegame":{"CurrentLevel":75},
         "ShipBlueprintSavegame":{"UnlockedShipBlueprints":[1,2]},"ShipsPoolSavegame":{"ShipSavegames":[]}})",
     R"({"TutorialSavegame":{"FirstTimeUserExperience":{"FirstShipBought":false,"ShipyardBuilt":false}},
         "ShipBattlesSavegame":{"CurrentLevel":75},"ShipBlueprintSavegame":{"UnlockedShipBlueprints":[1,2]},
         "ShipsPoolSavegame":{"ShipSavegames":[]}})"},
    {11,
     R"({"ShipBattlesSavegame":{"CurrentLevel":176},"ShipBlueprintSavegame":{"UnlockedShipBlueprints":[12,1]}})",
     R"({"ShipBattlesSavegame":{"CurrentLevel":176},"ShipBlueprintSavegame":{"UnlockedShipBlueprints":[12,1,11]},
         "ConsecutiveAdSavegame":{"RewardCountClaimedInTimeFrame":0,"UnclaimedAdsWatched":0},
         "DailyRewardsSavegame":{"LastCollectedTimeStamp":{"Serialized":0},"CurrentDay":1}})"},
    {12, R"({"StatisticsSavegame":{"AdsWatched":4}})",
     R"({"MissionFeatureSavegame":{"MissionBundleSavegames":[]},
         "StatisticsSavegame":{"AdsWatched":4,"GoldEarnedLifetime":0,"GoldSpentLifetime":0,"EnergyEarnedLifetime":0,
           "EnergySpentLifetime":0,"BattlesFoughtLifetime":0}})"},
    {13, "{}", R"({"WhatsNewSavegame":{"IsAppFreshInstalled":false,"SeenUpdates":{}}})"},
    {14,
     R"({"IapSavegame":{"PurchaseIapIds":[7]},"MissionFeatureSavegame":{"MissionBundleSavegames":[
           {"CurrentMissionSavegame":{"Id":3}},{"CurrentMissionSavegame":null},{"Id":5}]}})",
     R"({"IapSavegame":{"PurchaseIapIds":[7],"OfferUnlockedTimes":{}},"BoostPoolSavegame":{"BoostSavegames":[]},
         "MissionFeatureSavegame":{"MissionBundleSavegames":[
           {"CurrentMissionSavegame":{"Id":3,"Claimed":false}},{"CurrentMissionSavegame":null},{"Id":5}],
           "DailyMissionSlotSavegames":[],"LastDailyMissionReroll":{"Serialized":0}}})"},
    {15, R"({"TutorialSavegame":{"FirstTimeUserExperience":{}}})",
     R"({"TutorialSavegame":{"FirstTimeUserExperience":{"CaptainsOpenedAtLeastOnce":false}},
         "CaptainsPoolSavegame":{"CaptainSavegames":[]}})"},
    {16,
     R"({"ShipPartsPoolSavegame":{"ShipPartSavegames":[{"ShipType":16},{"ShipType":1},{"ShipType":16},{"ShipType":2}]}})",
     R"({"ShipPartsPoolSavegame":{"ShipPartSavegames":[{"ShipType":1},{"ShipType":2}]}})"},
    {17,
     R"({"StatisticsSavegame":{},"ShipsPoolSavegame":{"ShipSavegames":[{"Docked":true},{"Docked":false}]}})",
     R"({"StatisticsSavegame":{"BattlesReplayedLifetime":0,"SailedTimesLifetime":0},
         "ShipsPoolSavegame":{"ShipSavegames":[{"ShipLocation":1},{"ShipLocation":10}]}})"},
    {18, "{}",
     R"({"PersonalizedAdsSavegame":{"LastShownTimestamp":"0001-01-01T00:00:00Z","PanelShownAmount":0,"HasSeenNativePanel":false}})"},
    {19,
     R"({"TutorialSavegame":{"FirstTimeUserExperience":{"CaptainsOpenedAtLeastOnce":true}},
         "CaptainsPoolSavegame":{"CaptainSavegames":[{"Id":4}]},
         "ShipsPoolSavegame":{"ShipSavegames":[{"AssignedCaptain":true},{"AssignedCaptain":false}]}})",
     R"({"TutorialSavegame":{"FirstTimeUserExperience":{"BoostCardsOpenedAtLeastOnce":true}},
         "BoostCardsPoolSavegame":{"BoostCardSavegames":[{"Id":4}]},"CaptainsPoolSavegame":{"CaptainSavegames":[]},
         "CaptainAssignmentsSavegame":{"CaptainAssignments":{}},
         "ShipsPoolSavegame":{"ShipSavegames":[{"IsAutomated":true},{"IsAutomated":false}]}})"},
    {20, R"({"TutorialSavegame":{"FirstTimeUserExperience":{"CaptainsBuildingOpenedAtLeastOnce":true}}})",
     R"({"TutorialSavegame":{"FirstTimeUserExperience":{"CaptainsBuildingOpenedAtLeastOnce":false}}})"},
    {21,
     R"({"TutorialSavegame":{"FirstTimeUserExperience":{"FirstRouteUnlocked":true}},"CashSavegame":{"Cash":1.5},
         "SuperCashSavegame":{"SuperCash":2},"EnergySavegame":{"Energy":3}})",
     R"({"TutorialSavegame":{"FirstTimeUserExperience":{"AdventuresOpenedAtLeastOnce":false}},"CashSavegame":{"Amount":1.5},
         "SuperCashSavegame":{"Amount":2},"EnergySavegame":{"Amount":3},"CaptainCashSavegame":{"Amount":0},
         "AdventureBattleSavegame":{"LastReset":{"Serialized":0},"CollectibleSavegames":[],"CombatantSavegames":[],
           "CurrentLevel":1,"CurrentEvolution":0,"BattleFormation":[],"Attempts":0,"AttemptDate":{"Serialized":0}}})"},
    {23, R"({"WhatsNewSavegame":{"IsAppFreshInstalled":true,"SeenUpdates":{}}})",
     R"({"WhatsNewSavegame":{"IsAppFreshInstalled":false,"SeenUpdates":{}}})"},
};

TEST(MigrationSteps, ChangeWhatTheirVersionBrought) {
  for (const Step& step : kSteps) {
    SCOPED_TRACE(testing::Message() << "to version " << step.version << " from " << step.before);
    JsonMigrationObject root(R"({"Data":)" + std::string(step.before) + "}");
    AllMigrations()[static_cast<std::size_t>(step.version - 2)].Migrate(root);
    json data = json::parse(root["Data"].ToString());
    if (step.version == 11) {  // it depends on the day
      json& reset = data["ConsecutiveAdSavegame"];
      EXPECT_EQ(reset["LastRewardCountReset"]["Serialized"], DateTime::Now().LocalDate().Ticks);
      reset.erase("LastRewardCountReset");
    }
    EXPECT_EQ(data, json::parse(step.after));
  }
}

TEST(MigrationSteps, VersionTwentyTwoGivesASavegameItsCover) {
  const Migration& last = AllMigrations()[20];
  JsonMigrationObject root(R"({"Data":{}})");
  last.Migrate(root);
  const JsonMigrationObject cover = root["MetaDataSavegame"];
  EXPECT_EQ(cover.Get<std::string>("ClientVersionCreatedAt"), "1.6.0");
  EXPECT_EQ(cover.Get<std::string>("ClientBuild"), "53");
  EXPECT_GE(cover.Get<std::int64_t>("PlayTimeTicks"), TimeSpan::FromDays(1).Ticks);
  JsonMigrationObject covered(R"({"MetaDataSavegame":{"ClientBuild":"60"},"Data":{}})");
  last.Migrate(covered);
  EXPECT_EQ(json::parse(covered["MetaDataSavegame"].ToString()), json::parse(R"({"ClientBuild":"60"})"));
}

}  // namespace
}  // namespace varnholt
