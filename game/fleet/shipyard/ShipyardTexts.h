#pragma once
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// What the shipyard says about docks, plans and parts.
class ShipyardTexts final : public LocalizationKeys {
 public:
  using LocalizationKeys::LocalizationKeys;

  static Text PartsOwned(std::int32_t parts, bool enough) {
    return Colorize(LogText(parts), enough ? ZQVColors::White : ZQVColors::TooFew);
  }
  Text MorePartsNeeded(std::int32_t parts) const {
    return Say("MorePartsNeeded", InlineIcons::ShipParts + (" " + LogText(parts)));
  }
  Text NotEnoughPartsGoToShop() const { return Say("NotEnoughPartsGoToShop", Text(InlineIcons::ShipParts)); }
  Text FreeSmallDock(std::int32_t amount) const { return Say("FreeSmallDock", amount); }
  Text FreeMediumDock(std::int32_t amount) const { return Say("FreeMediumDock", amount); }
  Text FreeLargeDock(std::int32_t amount) const { return Say("FreeLargeDock", amount); }
  Text FreeHugeDock(std::int32_t amount) const { return Say("FreeHugeDock", amount); }
  Text Inventory(std::int32_t ships) const { return Get("Inventory") + " (" + LogText(ships) + ")"; }
  Text UnlockBlueprintOnBattleLevel(std::int32_t level) const {
    return Say("UnlockBlueprintOnBattleLevel", level);
  }
  Text UpgradeShipyardToLevel(std::int32_t level) const { return Say("UpgradeShipyardToLevel", level); }
};

}  // namespace varnholt
