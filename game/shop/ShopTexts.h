#pragma once
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// What the shop says.
class ShopTexts final : public LocalizationKeys {
 public:
  using LocalizationKeys::LocalizationKeys;

  Text BuyForSupercash(double amount) const { return Say("BuyFor", SuperCash(amount)); }
  Text ShopUnlockCondition(std::int32_t docks) const { return Say("ShopUnlockCondition", docks); }
};

}  // namespace varnholt
