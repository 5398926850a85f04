#pragma once
#include <cstdint>
#include <string>
#include <variant>

#include "game/rewards/CaptainRewardOverlayDto.h"
#include "game/rewards/RewardOverlayType.h"

namespace varnholt {

// What the player gets or may do from now on. All texts are ready to be read.
struct RewardOverlayDto {
  // A picture by its name, the type of the ship whose plans were found, or a captain. Some types bring their
  // own and need none.
  using Content = std::variant<std::monostate, std::string, std::int32_t, CaptainRewardOverlayDto,
                               CaptainRankRewardOverlayDto>;

  RewardOverlayType RewardType = RewardOverlayType::SimpleReward;
  Content RewardOverlayContent = {};
  std::string HeaderText = {};
  std::string DescriptionText = {};
  std::string TapToText = {};       // empty: "Tap to continue"
  bool ShowConsecutiveAds = false;  // it came from a video, and more of them bring gifts
};

}  // namespace varnholt
