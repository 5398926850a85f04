#pragma once
#include "game/balance/ShipPartsGatchaData.h"
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// What is said about chests, wherever one is sold or opened.
class ChestTexts final : public LocalizationKeys {
 public:
  ChestTexts(const Texts& words, const ShipPartsGatchaData& chestTable)
      : LocalizationKeys(words), _chestTable(chestTable) {}

  Text Name(std::int32_t chest) const { return Get(ShipPartsGatchaData::ChestLocaKey(chest)); }
  Text Parts(std::int32_t chest) const {
    return InlineIcons::ShipParts + (" " + Minify(_chestTable.ShipPartsAmount(chest)));
  }
  Text NameAndParts(std::int32_t chest) const { return Name(chest) + "<br>" + Parts(chest); }
  Text BuyAgainSuperCash(double cost, bool canBuy) const {
    return Price("BuyAgain", SuperCash(cost), canBuy);
  }

 private:
  const ShipPartsGatchaData& _chestTable;
};

}  // namespace varnholt
