#pragma once
#include <cstdint>
#include <string>

#include "engine/render/Color.h"

namespace varnholt {

// Whom the overlay celebrates. Pictures by their names.
struct CaptainRewardCard {
  std::string Portrait, CaptainName;
  std::string AbilityIcon = {};  // none: nothing is said of what she or he can do
  Color AbilityBackgroundColor = {}, AbilityBackgroundGlowColor = {};
};

// A captain who has just been hired.
struct CaptainRewardOverlayDto : CaptainRewardCard {
  std::string AbilityDescription = {};
  std::int32_t CaptainId = 0;
};

// A captain with more stars than before. The texts with stars are made of icons.
struct CaptainRankRewardOverlayDto : CaptainRewardCard {
  std::string PreviousStars, CurrentStars;
  std::string PreviousAbilityDescription, CurrentAbilityDescription;
  std::int32_t PreviousMaxLevel = 0, CurrentMaxLevel = 0;
};

}  // namespace varnholt
