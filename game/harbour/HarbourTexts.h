/*
 * Builds the harbour's texts. Some fill arguments into a localised key, others are put together
 * here with markup for size, line breaks and icons.
 */
#pragma once
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// What the docks say.
class HarbourTexts final : public LocalizationKeys {
 public:
  using LocalizationKeys::LocalizationKeys;

  Text DockBoughtRewardHeader(const Text& dock) const { return Say("DockBoughtRewardHeader", dock); }
  Text DockBoughtRewardDescription(const Text& shipSize) const {
    return Say("DockBoughtRewardDescription", shipSize);
  }
  Text DockBoughtRewardDescriptionWithChestBonus(const Text& inlineSprite) const {
    return AddResize(Say("Reward"), 30) + " " + AddResize(inlineSprite, 65) + "<br><br>" +
           AddResize(Say("DockRewardsDescription"), 10);
  }
  // The ring around it has room for one unit, or for two small ones.
  static Text TimeLeft(double seconds) {
    // Only the first space becomes a line break. A time of "2h 5m" would turn into
    // "<size=62%>2h<br>5m</size>", while one without a space comes back unchanged at full size.
    Text time = SailTime(seconds);
    const std::size_t gap = time.find(' ');
    return gap == Text::npos ? time : "<size=62%>" + time.replace(gap, 1, "<br>") + "</size>";
  }
  static Text NoFreeDock(double amount) { return "No free <br>dock<br>" + Cash(amount); }
  static Text WithPlayIcon(const Text& price) { return InlineIcons::AdIcon + (" " + price); }
};

}  // namespace varnholt
