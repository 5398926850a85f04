#include <fstream>
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "game/balance/ImportEntityProvider.h"
#include "game/balance/RandomLootConfig.h"
#include "game/balance/SagaBattlesData.h"
#include "game/balance/ShipPartsGatchaData.h"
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
  EXPECT_FALSE(chests.ChestIsPurchasableInShop(31));
  EXPECT_EQ(chests.ChestLootTable(30), (ShipPartsGatchaData::Loot{{2, 5}, {1, 7}}));
  EXPECT_THROW(chests.ShipPartsAmount(7), std::out_of_range);
  EXPECT_THROW(chests.ChestLootTable(7), std::out_of_range);

  Write("ShipPartsChestIdentifier",
        "ChestID,PartsInChest,UniqueShipParts,SuperCashCost,PurchasableInShop,ChestName\n"
        "31,8,2,0,0,Small\n31,10,3,60,1,Large\n");
  EXPECT_THROW(ShipPartsGatchaData{_tables}, std::invalid_argument);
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
