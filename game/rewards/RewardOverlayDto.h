#pragma once
#include <string>
#include <variant>

#include "game/rewards/RewardOverlayType.h"

namespace varnholt {

struct ShipSprites;

// What the player gets or may do from now on. All texts are ready to be read.
struct RewardOverlayDto {
  // A picture by its name, or the ship whose plans were found. Some types bring their own.
  using Content = std::variant<std::monostate, std::string, const ShipSprites*>;

  RewardOverlayType RewardType = RewardOverlayType::SimpleReward;
  Content RewardOverlayContent = {};
  std::string HeaderText = {};
  std::string DescriptionText = {};
  std::string TapToText = {};  // empty: "Tap to continue"
};

}  // namespace varnholt
