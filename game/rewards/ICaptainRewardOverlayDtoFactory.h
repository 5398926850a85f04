#pragma once
#include <cstdint>
#include <optional>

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
  // One of these two, if what the captain got last has brought a star; otherwise nothing.
  virtual std::optional<RewardOverlayDto> CreateNewStarDto(std::int32_t captainId) const = 0;
};

}  // namespace varnholt
