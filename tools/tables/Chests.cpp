#include <cmath>

#include "game/balance/ShipPartsChestIdentifierEntity.h"
#include "game/balance/ShipPartsChestLootTableEntity.h"
#include "tools/tables/Gifts.h"
#include "tools/tables/Output.h"
#include "tools/tables/Ships.h"

namespace varnholt::tables {
namespace {

struct Chest {
  ChestId id;
  const char* name;
  std::int32_t parts, types;
  std::int32_t gems = 0;  // without a price it is only won
  std::int32_t only = 0;  // holds parts for this type of ship alone
  // How much likelier each type of ship is than the one before: parts are for the ships one wants now.
  double growth = 3;
  std::int32_t last = Ships::kTypes;
};
const Chest kChests[]{
    {.id = kSmallChest, .name = "Small chest", .parts = 5, .types = 2, .gems = 15},  // the daily handful
    {.id = kChest, .name = "Chest", .parts = 12, .types = 3, .gems = 35},            // a third of a ship
    {.id = kLargeChest, .name = "Large chest", .parts = 36, .types = 4, .gems = 100},
    // Small, but several a day.
    {.id = kBattleChest, .name = "Battle chest", .parts = 3, .types = 1},
    {.id = kBossChest, .name = "Boss chest", .parts = 6, .types = 2},
    // Most of the new ship.
    {.id = kBlueprintChest, .name = "Blueprint chest", .parts = 40, .types = 2},
    // The first hour has no room for bad luck: this one holds parts for the newest ship, and no others.
    {.id = kFirstBlueprintsChest,
     .name = "First blueprints",
     .parts = 24,
     .types = 1,
     .growth = 200,
     .last = 5},
    // One ship and two ships, whatever else the player has done: nobody stands before an empty dock.
    {.id = kSecondDockGift,
     .name = "Gift for the second dock",
     .parts = Ships::Parts(1),
     .types = 1,
     .only = 1},
    {.id = kThirdDockGift,
     .name = "Gift for the third dock",
     .parts = 2 * Ships::Parts(2),
     .types = 1,
     .only = 2},
};

}  // namespace

void WriteChests(const Output& output) {
  std::vector<ShipPartsChestIdentifierEntity::Param> chests;
  std::vector<ShipPartsChestLootTableEntity::Param> loot;
  for (const Chest& chest : kChests) {
    chests.push_back({.ChestID = chest.id,
                      .PartsInChest = chest.parts,
                      .UniqueShipParts = chest.types,
                      .SuperCashCost = static_cast<double>(chest.gems),
                      .PurchasableInShop = chest.gems > 0,
                      .ChestName = chest.name});
    for (std::int32_t type = 1; type <= chest.last; ++type)
      if (!chest.only || chest.only == type)
        loot.push_back({.ChestID = chest.id,
                        .ShipType = type,
                        .Weight = static_cast<std::int32_t>(std::pow(chest.growth, type - 1))});
  }
  output.Table<ShipPartsChestIdentifierEntity>(chests);
  output.Table<ShipPartsChestLootTableEntity>(loot);
}

}  // namespace varnholt::tables
