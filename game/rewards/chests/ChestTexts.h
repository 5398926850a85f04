#pragma once
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// What stands beside an opened chest.
class ChestTexts final : public LocalizationKeys {
 public:
  using LocalizationKeys::LocalizationKeys;

  Text BuyAgainSuperCash(double cost, bool canBuy) const {
    return Price("BuyAgain", SuperCash(cost), canBuy);
  }
};

}  // namespace varnholt
