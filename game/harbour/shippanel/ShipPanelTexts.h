/*
 * Wraps the panel's texts that take arguments, so callers pass levels or prices instead of keys.
 * Texts without arguments are fetched by key with Get.
 */
#pragma once
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// What a ship's panel says.
class ShipPanelTexts final : public LocalizationKeys {
 public:
  using LocalizationKeys::LocalizationKeys;

  Text ShipLevelMilestoneProgress(std::int32_t level, std::int32_t nextMilestone) const {
    return Say("ShipLevelMilestoneProgress", level, nextMilestone);
  }
  Text AutomationNotUnlocked(std::int32_t level) const { return Say("AutomationNotUnlocked", level); }
  Text RouteAutomationRewardDescription(std::int32_t level) const {
    // The key differs from the method's name, which matters when searching for the text.
    return Say("ShipAutomationRewardDescription", level);
  }
  Text ShipSellingConfirmationDescription(const Text& price) const {
    // Expects a number already formatted, and puts the icon for parts before it.
    return Say("ShipSellingConfirmationDescription", InlineIcons::ShipParts + (" " + price));
  }
  Text NoFreeSizeDockAvailable(const Text& size) const { return Say("NoFreeSizeDockAvailable", size); }
};

}  // namespace varnholt
