#pragma once
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// What a reward is, in one line.
class RewardTexts final : public LocalizationKeys {
 public:
  using LocalizationKeys::LocalizationKeys;

  Text BoostRewardDescription(std::int64_t seconds, std::int32_t factor) const {
    return Say("XForY", XBoost(factor), ShortTime(seconds));
  }
  Text CaptainCashRewardDescription(double amount) const {
    return NumberFormatter::FormatSuperCash(amount) + " " + Say("CaptainCash");
  }
  static Text BoostInShort(std::int64_t seconds, std::int32_t factor) {
    return TimesX(factor) + " " + ShortTime(seconds);
  }
  Text Blueprint(const Text& shipName) const { return Say("BlueprintName", shipName); }
  Text UnlockedBlueprintDescription(const Text& shipName) const {
    return AddResize(shipName, 20) + "<br><br>" +
           Say("UnlockedBlueprintDescription", Text(InlineIcons::ShipParts));
  }
};

}  // namespace varnholt
