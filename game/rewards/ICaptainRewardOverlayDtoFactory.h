#pragma once
#include <cstdint>

#include "game/rewards/RewardOverlayDto.h"

namespace varnholt {

// How a captain is celebrated.
class ICaptainRewardOverlayDtoFactory {
 public:
  virtual ~ICaptainRewardOverlayDtoFactory() = default;
  // Who has just been hired
  virtual RewardOverlayDto CreateUnlockRewardDto(std::int32_t captainId) const = 0;
  // Who has just got another star
  virtual RewardOverlayDto CreateRankUpRewardDto(std::int32_t captainId) const = 0;
};

}  // namespace varnholt
