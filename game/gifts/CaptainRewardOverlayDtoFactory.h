#pragma once
#include "base/container/Serves.h"
#include "game/captains/CaptainsData.h"
#include "game/rewards/ICaptainRewardOverlayDtoFactory.h"
#include "game/texts/LocalizationKeys.h"

namespace varnholt {

// Shows captains by portrait and name.
class CaptainRewardOverlayDtoFactory final : public ICaptainRewardOverlayDtoFactory {
 public:
  using Interfaces = Serves<ICaptainRewardOverlayDtoFactory>;
  CaptainRewardOverlayDtoFactory(const CaptainsData& captains, const LocalizationKeys& texts)
      : _captains(captains), _texts(texts) {}

  RewardOverlayDto CreateUnlockRewardDto(std::int32_t captainId) const override {
    return {.RewardOverlayContent = "captain_" + std::to_string(captainId),
            .HeaderText = _texts.Get("CaptainHiredFeedbackHeader"),
            .DescriptionText = _captains.GetCaptainName(captainId)};
  }

 private:
  const CaptainsData& _captains;
  const LocalizationKeys& _texts;
};

}  // namespace varnholt
