#pragma once
#include "base/reactive/Subject.h"
#include "game/rewards/RewardOverlayDto.h"

namespace varnholt {

// Whoever has something to celebrate puts it here; each is shown in its turn:
//   rewards.ShowOverlay().OnNext({RewardOverlayType::SimpleReward, "icon_gem", header, description});
class RewardOverlayTrigger {
 public:
  const Subject<RewardOverlayDto>& ShowOverlay() const { return _showOverlay; }

 private:
  Subject<RewardOverlayDto> _showOverlay;
};

}  // namespace varnholt
