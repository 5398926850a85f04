#pragma once
#include "game/rewards/IRewardOverlayTrigger.h"
#include "game/rewards/RewardQueue.h"

namespace varnholt {

// What is celebrated on the overlay.
class RewardOverlayModel final : public RewardQueue<RewardOverlayDto> {
 public:
  RewardOverlayModel(IDisposer& life, const IRewardOverlayTrigger& trigger,
                     const PanelManagementService& panels, Scheduler& scheduler)
      : RewardQueue(life, trigger.ShowOverlay(), panels, scheduler) {}
};

}  // namespace varnholt
