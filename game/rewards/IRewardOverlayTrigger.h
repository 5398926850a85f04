#pragma once
#include "base/reactive/ReplaySubject.h"
#include "game/rewards/RewardOverlayDto.h"

namespace varnholt {

// Whoever has something to celebrate puts it here; each is shown in its turn, also what came before there was
// a screen:
//   rewards.ShowOverlay().OnNext({RewardOverlayType::SimpleReward, "icon_gem", header, description});
class IRewardOverlayTrigger {
 public:
  virtual ~IRewardOverlayTrigger() = default;
  virtual const ReplaySubject<RewardOverlayDto>& ShowOverlay() const = 0;
};

}  // namespace varnholt
