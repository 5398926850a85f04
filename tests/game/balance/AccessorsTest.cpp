#include <fstream>
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "game/balance/ImportEntityProvider.h"
#include "game/balance/IslandData.h"
#include "game/balance/RandomLootConfig.h"
#include "game/balance/RewardType.h"
#include "game/balance/SagaBattlesData.h"
#include "game/balance/ShipPartsGatchaData.h"
#include "game/fleet/ShipsData.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

// Tables of a few rows, not in order.
class AccessorsTest : public testing::Test {
 protected:
  void Write(const char* table, const char* rows) {
    std::ofstream(_folder / (std::string(table) + ".csv")) << rows;
  }
  const TestFolder _folder;
  const ImportEntityProvider _tables{_folder};
};

TEST_F(AccessorsTest, SagaLevelsPayBlueprints) {
  Write("SagaBattleLevels",
        "Level,PlayerShipAmount,TargetBattlePower,Slot1Weight,Slot1IsBoss,Slot2Weight,Slot2IsBoss,"
        "Slot3Weight,Slot3IsBoss,Slot4Weight,Slot4IsBoss,Slot5Weight,Slot5IsBoss\n"
        "9,4,250,.5,0,.6,0,2.4,1,.7,0,.8,0\n3,3,99,1,0,1,0,1,0,1,0,1,0\n");
  Write("SagaBattleRewardsReplay", "BattleLevel,ItemId,SubType,Amount\n3,1,0,8\n");
  Write("SagaBattleRewards",
        "BattleLevel,ItemId,SubType,Amount\n9,200,6,1\n3,1,0,40\n5,200,2,1\n3,200,4,1\n3,100,4,1\n");
  const SagaBattlesData saga(_tables);
  struct Case {
    std::int32_t type, level;
  };
  for (const Case& c : {Case{1, 0}, {2, 0}, {4, 3}, {6, 9}, {5, SagaBattlesData::kNever}})
    EXPECT_EQ(saga.GetBlueprintUnlockPoint(c.type), c.level) << "type " << c.type;
  EXPECT_EQ(saga.GetNextShipBlueprintsAfterBattleLevel(0), (std::vector{4, 2, 6}));
  EXPECT_EQ(saga.GetNextShipBlueprintsAfterBattleLevel(5), (std::vector{6}));
  EXPECT_TRUE(saga.GetNextShipBlueprintsAfterBattleLevel(9).empty());

  EXPECT_EQ(saga.GetMaxLevel(), 9);
  EXPECT_EQ(saga.GetMaxPlayerShipAmount(3), 3);
  EXPECT_EQ(saga.GetBattleGenerationSettings(9).EnemySlotWeights, (std::vector{.5, .6, 2.4, .7, .8}));
  EXPECT_EQ(saga.GetBattleGenerationSettings(9).IsBossByEnemySlotIndex,
            (std::vector{false, false, true, false, false}));
  EXPECT_EQ(saga.GetReward(3), (std::vector<RewardItem>{{RewardType::SoftCurrency, 0, 40},
                                                        {RewardType::BlueprintsConsumable, 4, 1},
                                                        {RewardType::ShipPartsChestsConsumable, 4, 1}}));
  EXPECT_EQ(saga.GetReplayReward(3), (std::vector<RewardItem>{{RewardType::SoftCurrency, 0, 8}}));
  EXPECT_THROW(saga.GetReward(4), std::out_of_range);
}

TEST_F(AccessorsTest, EnemiesAreFoundByTheirStrength) {
  Write("ShipTypes",
        "shipType,buyCost,name,size,enabledForBattleGeneration,sailTimeInSeconds,"
        "CardExchangeRateToNextShipType\n1,10,Skiff,1,1,9,3\n2,10,Tug,2,0,9,3\n");
  Write("ShipLevels",
        "shipId,level,upgradeCost,milestone,speed,capacity,battlePower,tankFactor,attackFrequency,enemyOnly\n"
        "1,1,0,0,1,5,20,.5,2,0\n1,2,5,1,1,9,30,.5,2,0\n2,1,0,0,1,5,25,1,2,0\n1,0,0,0,1,1,10,.5,2,1\n"
        "1,9,0,0,1,1,40,.5,2,1\n");
  const ShipsData ships(_tables);
  struct Case {
    double power;
    std::int32_t excluded, type, level;
  };
  for (const Case& c : {Case{15, 0, 1, 0},
                        {15.1, 0, 1, 1},
                        {5, 0, 1, 0},
                        {99, 0, 1, 9},
                        {25, 0, 2, 1},
                        {25, 2, 1, 1},
                        {99, 1, 2, 1}})
    EXPECT_EQ(ships.GetShipsWithClosesBattlePower(c.power, c.excluded), (EnemyShip{c.type, c.level}))
        << c.power << " without type " << c.excluded;
  EXPECT_EQ(ships.GetShipsWithBattlePower(20, 0), (std::vector<EnemyShip>{{1, 1}}));
  EXPECT_TRUE(ships.GetShipsWithBattlePower(20, 1).empty());
  EXPECT_TRUE(ships.GetShipsWithBattlePower(25, 0).empty()) << "tugs are no raiders";

  EXPECT_EQ(ships.GetMaxLevel(1), 2);
  EXPECT_EQ(ships.GetMaxLevel(1, true), 9);
  EXPECT_EQ(ships.GetHealth(1, 9, true), 10);
  EXPECT_EQ(ships.GetDamage(1, 9, true), 4);
  EXPECT_THROW(ships.GetHealth(1, 9), std::out_of_range);
}

TEST_F(AccessorsTest, ChestsTellWhatTheyHold) {
  Write("ShipPartsChestIdentifier",
        "ChestID,PartsInChest,UniqueShipParts,SuperCashCost,PurchasableInShop,ChestName\n"
        "31,8,2,0,0,Small\n30,10,3,60,1,Large\n");
  Write("ShipPartsChestLootTable", "ChestID,ShipType,Weight\n30,2,5\n31,1,1\n30,1,7\n");
  const ShipPartsGatchaData chests(_tables);
  EXPECT_EQ(chests.AllChestIds(), (std::vector{31, 30}));
  EXPECT_EQ(chests.ShipPartsAmount(30), 10);
  EXPECT_EQ(chests.UniqueShipParts(30), 3);
  EXPECT_EQ(chests.SuperCashCost(30), 60);
  EXPECT_EQ(chests.AllBundleIds(), (std::vector{30}));
  EXPECT_EQ(chests.ChestLootTable(30), (ShipPartsGatchaData::Loot{{2, 5}, {1, 7}}));
  EXPECT_THROW(chests.ShipPartsAmount(7), std::out_of_range);
  EXPECT_THROW(chests.ChestLootTable(7), std::out_of_range);

  Write("ShipPartsChestIdentifier",
        "ChestID,PartsInChest,UniqueShipParts,SuperCashCost,PurchasableInShop,ChestName\n"
        "31,8,2,0,0,Small\n31,10,3,60,1,Large\n");
  EXPECT_THROW(ShipPartsGatchaData{_tables}, std::invalid_argument);
}

TEST(IslandDataTest, FogHasSixPrices) {
  EXPECT_EQ(IslandData::GetCostForUnlockingSection(1), 1e6);
  EXPECT_EQ(IslandData::GetCostForUnlockingSection(IslandData::MaxSections), 1e19);
  for (const std::int32_t section : {0, 7})
    EXPECT_THROW(IslandData::GetCostForUnlockingSection(section), std::out_of_range) << section;
}

TEST_F(AccessorsTest, AConfigurationSaysWhereItIsWrong) {
  std::ofstream(_folder / "RandomLootConfig.json")
      << R"({"Loots":[{"LootSprite":"loot_coins","Amount":"many","MinRewardRespawnTime":50}]})";
  EXPECT_THAT([this] { _tables.GetConfig<RandomLootConfig>(); },
              testing::ThrowsMessage<RecordError>(testing::HasSubstr(
                  R"(RandomLootConfig.json: Loots[0].Amount: expected a number, found "many")")));
}

}  // namespace
}  // namespace varnholt
