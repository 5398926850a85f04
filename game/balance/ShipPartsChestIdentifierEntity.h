/*
 * Carries the rows of the ShipPartsChestIdentifier table, from which ShipPartsGatchaData answers
 * questions about a chest's price, name and contents.
 */
#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// The chests of ship parts.
struct ShipPartsChestIdentifierEntity {
  static constexpr const char* kTable = "ShipPartsChestIdentifier";
  struct Param {
    // Must differ from row to row, as ShipPartsGatchaData throws on a second row with the same
    // one.
    std::int32_t ChestID = 0;
    std::int32_t PartsInChest = 0;
    std::int32_t UniqueShipParts = 0;
    double SuperCashCost = 0;
    // Decides whether ShipPartsGatchaData lists the chest in AllBundleIds as well as in
    // AllChestIds.
    bool PurchasableInShop = false;
    std::string ChestName;
    void Tell(Fields& f) {
      f("ChestID", ChestID);
      f("PartsInChest", PartsInChest);
      f("UniqueShipParts", UniqueShipParts);
      f("SuperCashCost", SuperCashCost);
      f("PurchasableInShop", PurchasableInShop);
      f("ChestName", ChestName);
    }
  };
  std::vector<Param> Params;
};

}  // namespace varnholt
