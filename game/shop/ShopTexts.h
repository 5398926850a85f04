#pragma once
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// What the shop says, and what stands on buttons for a video.
class ShopTexts final : public LocalizationKeys {
 public:
  using LocalizationKeys::LocalizationKeys;

  Text BuyForSupercash(double amount) const { return Say("BuyFor", SuperCash(amount)); }
  Text ShopUnlockCondition(std::int32_t docks) const { return Say("ShopUnlockCondition", docks); }
  Text AdBoostUnlockCondition() const { return Say("AdBoostUnlockCondition", 3); }
  Text Boost() const { return Video("Boost"); }
  Text AdButtonWithPlay() const { return Video("AdBoostHudName"); }
};

}  // namespace varnholt
