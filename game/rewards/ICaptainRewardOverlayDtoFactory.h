#pragma once
#include <cstdint>

#include "game/rewards/RewardOverlayDto.h"

namespace varnholt {

// How a captain is celebrated.
class ICaptainRewardOverlayDtoFactory {
 public:
  virtual ~ICaptainRewardOverlayDtoFactory() = default;
  virtual RewardOverlayDto CreateUnlockRewardDto(
      std::int32_t captainId) const = 0;  // who has just been hired
};

}  // namespace varnholt
