#include "game/rewards/chests/ShipPartsChestModel.h"

#include "base/random/RandomGenerator.h"

namespace varnholt {

ShipPartsChestLootDto ShipPartsChestModel::Unpack(std::int32_t chestId) {
  std::vector<ShipPartsChestLootItem> items;
  RandomGenerator<std::size_t> draw(_around.Luck);
  for (const std::int32_t type : DrawTypes(chestId)) {
    draw.AddOutcome(items.size(), 1);
    items.push_back({type, 1});
  }
  // One of each is sure; chance spreads the rest.
  const auto sure = static_cast<std::int32_t>(items.size());
  for (std::int32_t left = _around.ChestTable.ShipPartsAmount(chestId) - sure; left > 0; --left)
    ++items[draw.GetRandom()].Amount;

  for (ShipPartsChestLootItem& item : items) {
    const auto& parts = _around.Parts.GetShipParts(item.ShipPartType);
    item.TotalPartsAmountBefore = parts.Value();
    parts.Set(parts.Value() + item.Amount);
  }
  return {std::move(items), chestId};
}

std::vector<std::int32_t> ShipPartsChestModel::DrawTypes(std::int32_t chestId) const {
  RandomGenerator<std::int32_t> draw(_around.Luck);
  std::int32_t known = 0;
  for (const auto& [type, weight] : _around.ChestTable.ChestLootTable(chestId)) {
    if (weight <= 0 || !_around.Blueprints.UnlockedBlueprints().Contains(type)) continue;
    draw.AddOutcome(type, weight);
    ++known;
  }
  // Whoever knows none of its ships gets parts for one that can be built: nobody pays for an empty chest.
  if (known == 0)
    for (const std::int32_t type : _around.Blueprints.UnlockedBlueprints()) {
      draw.AddOutcome(type, 1);
      ++known;
    }
  std::vector<std::int32_t> types;
  for (std::int32_t left = std::min(_around.ChestTable.UniqueShipParts(chestId), known); left > 0; --left) {
    types.push_back(draw.GetRandom());
    draw.RemoveOutcome(types.back());
  }
  return types;
}

}  // namespace varnholt
