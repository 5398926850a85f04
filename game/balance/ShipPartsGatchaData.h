#pragma once
#include <map>
#include <string>
#include <utility>
#include <vector>

#include "game/balance/ShipPartsChestIdentifierEntity.h"

namespace varnholt {

class ImportEntityProvider;

// The chests of ship parts and what can be in them. Asking for a chest that no table knows throws.
class ShipPartsGatchaData {
 public:
  using Loot = std::vector<std::pair<std::int32_t, std::int32_t>>;  // ship types and their weights
  explicit ShipPartsGatchaData(const ImportEntityProvider& tables);

  const std::vector<std::int32_t>& AllChestIds() const { return _ids; }
  const std::vector<std::int32_t>& AllBundleIds() const { return _forSale; }
  std::int32_t ShipPartsAmount(std::int32_t chestId) const { return Chest(chestId).PartsInChest; }
  std::int32_t UniqueShipParts(std::int32_t chestId) const { return Chest(chestId).UniqueShipParts; }
  double SuperCashCost(std::int32_t chestId) const { return Chest(chestId).SuperCashCost; }
  const std::string& ChestName(std::int32_t chestId) const { return Chest(chestId).ChestName; }
  const Loot& ChestLootTable(std::int32_t chestId) const;
  static std::string ChestLocaKey(std::int32_t chestId) { return "ShipPartsChest" + std::to_string(chestId); }

 private:
  using Row = ShipPartsChestIdentifierEntity::Param;
  const Row& Chest(std::int32_t chestId) const;

  std::vector<std::int32_t> _ids, _forSale;  // in the table's order
  std::map<std::int32_t, Row> _chests;
  std::map<std::int32_t, Loot> _loot;
};

}  // namespace varnholt
