#pragma once
#include <cstdint>
#include <vector>

namespace varnholt {

// Parts for one type of ship, out of a chest.
struct ShipPartsChestLootItem {
  std::int32_t ShipPartType = 0;
  std::int32_t Amount = 0;
  std::int32_t TotalPartsAmountBefore = 0;  // what the player had of them
};

// What was in a chest, in the order in which it was drawn.
struct ShipPartsChestLootDto {
  std::vector<ShipPartsChestLootItem> RewardItems;
  std::int32_t ChestId = 0;
};

}  // namespace varnholt
