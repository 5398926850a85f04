#pragma once
#include <cstdint>
#include <string>

#include "engine/render/Color.h"

namespace varnholt {

// A captain who has just been hired. Pictures by their names.
struct CaptainRewardOverlayDto {
  std::string Portrait, AbilityIcon;
  Color AbilityBackgroundColor = {}, AbilityBackgroundGlowColor = {};
  std::string AbilityDescription, CaptainName;
};

// A captain with one star more than before.
struct CaptainRankRewardOverlayDto {
  std::string Portrait, AbilityIcon;
  Color AbilityBackgroundColor = {}, AbilityBackgroundGlowColor = {};
  std::string CaptainName;
  std::string PreviousStars, CurrentStars;
  std::string PreviousAbilityDescription, CurrentAbilityDescription;
  std::int32_t PreviousMaxLevel = 0, CurrentMaxLevel = 0;
};

}  // namespace varnholt
