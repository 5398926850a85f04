/*
 * Indexes two tables by chest id when constructed: what each chest is, and which ship types it
 * offers with what weights. The id lists keep the table's order, which the maps would lose.
 * Lookups go through Chest and ChestLootTable, which throw std::out_of_range for an unknown id.
 */
#include "game/balance/ShipPartsGatchaData.h"

#include <fmt/format.h>
#include <stdexcept>

#include "game/balance/ImportEntityProvider.h"
#include "game/balance/ShipPartsChestLootTableEntity.h"

namespace varnholt {

ShipPartsGatchaData::ShipPartsGatchaData(const ImportEntityProvider& tables) {
  for (const Row& chest : tables.GetEntity<ShipPartsChestIdentifierEntity>().Params) {
    // emplace leaves an existing entry alone and reports false, which is how a repeated id is
    // noticed.
    if (!_chests.emplace(chest.ChestID, chest).second)
      throw std::invalid_argument(fmt::format("ShipPartsChestIdentifier has chest {} twice", chest.ChestID));
    _ids.push_back(chest.ChestID);
    if (chest.PurchasableInShop) _forSale.push_back(chest.ChestID);
  }
  // The first row of a chest creates its list and later ones append in table order. A chest
  // without rows gets no entry, so ChestLootTable throws for it even where Chest finds it.
  for (const auto& loot : tables.GetEntity<ShipPartsChestLootTableEntity>().Params)
    _loot[loot.ChestID].emplace_back(loot.ShipType, loot.Weight);
}

const ShipPartsGatchaData::Row& ShipPartsGatchaData::Chest(std::int32_t chestId) const {
  const auto chest = _chests.find(chestId);
  if (chest == _chests.end()) throw std::out_of_range("No data for chest id");
  return chest->second;
}

const ShipPartsGatchaData::Loot& ShipPartsGatchaData::ChestLootTable(std::int32_t chestId) const {
  const auto loot = _loot.find(chestId);
  if (loot == _loot.end()) throw std::out_of_range("No loot data for chest id");
  return loot->second;
}

}  // namespace varnholt
