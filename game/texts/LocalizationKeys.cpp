#include "game/texts/LocalizationKeys.h"

#include <cmath>

namespace varnholt {

std::string LocalizationKeys::CeilingMinifiedValue(double value) { return Minify(std::ceil(value)); }

std::string LocalizationKeys::PerCent(float chance, int decimals) {
  const double unit = std::pow(10, decimals);
  return LogText(std::nearbyint(chance * unit) / unit) + "%";
}

std::string LocalizationKeys::CaptainStars(std::int32_t currentStars, std::int32_t missingStars) {
  std::string stars;
  for (std::int32_t i = 1; i < currentStars; ++i) stars += InlineIcons::StarFilled;
  for (std::int32_t i = 0; i < missingStars; ++i) stars += InlineIcons::StarEmpty;
  return stars;
}

std::string LocalizationKeys::DockBoughtRewardDescriptionWithChestBonus(
    const std::string& inlineSprite) const {
  return AddResize(Say("Reward"), 30) + " " + AddResize(inlineSprite, 65) + "<br><br>" +
         AddResize(Say("DockRewardsDescription"), 10);
}

std::string LocalizationKeys::UnlockedBlueprintDescription(const std::string& shipName) const {
  return AddResize(shipName, 20) + "<br><br>" +
         Say("UnlockedBlueprintDescription", std::string(InlineIcons::ShipParts));
}

}  // namespace varnholt
