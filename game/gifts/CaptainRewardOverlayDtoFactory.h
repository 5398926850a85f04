/*
 * Builds the content of the overlay that announces an unlocked captain, with everything but the
 * header derived from the captain's number. It changes nothing and keeps only references to the
 * captains' table and the texts, which must both outlive it.
 */
#pragma once
#include "base/container/Serves.h"
#include "game/captains/CaptainsData.h"
#include "game/rewards/ICaptainRewardOverlayDtoFactory.h"
#include "game/texts/LocalizationKeys.h"

namespace varnholt {

// Shows captains by portrait and name, with a word about them.
class CaptainRewardOverlayDtoFactory final : public ICaptainRewardOverlayDtoFactory {
 public:
  using Interfaces = Serves<ICaptainRewardOverlayDtoFactory>;
  CaptainRewardOverlayDtoFactory(const CaptainsData& captains, const LocalizationKeys& texts)
      : _captains(captains), _texts(texts) {}

  // Captain 7 gets the picture key "captain_7". The name is used as the table returns it, while
  // for the flavor text the table gives only a key, which is then looked up.
  RewardOverlayDto CreateUnlockRewardDto(std::int32_t captainId) const override {
    return {.RewardType = RewardOverlayType::CaptainUnlocked,
            .RewardOverlayContent = CaptainRewardOverlayDto{{"captain_" + std::to_string(captainId),
                                                             _captains.GetCaptainName(captainId)}},
            .HeaderText = _texts.Get("CaptainHiredFeedbackHeader"),
            .DescriptionText = _texts.Get(_captains.GetCaptainFlavorTextLocaKey(captainId))};
  }

 private:
  const CaptainsData& _captains;
  const LocalizationKeys& _texts;
};

}  // namespace varnholt
