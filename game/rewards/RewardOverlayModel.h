#pragma once
#include <queue>

#include "base/container/IInitializable.h"
#include "base/reactive/Scheduler.h"
#include "game/panels/PanelManagementService.h"
#include "game/rewards/RewardOverlayTrigger.h"

namespace varnholt {

// Lets the rewards come one after the other, and none while a panel is open that holds them back.
class RewardOverlayModel final : public IInitializable {
 public:
  RewardOverlayModel(IDisposer& life, const RewardOverlayTrigger& trigger, PanelManagementService& panels,
                     Scheduler& scheduler)
      : _life(life), _trigger(trigger), _panels(panels), _scheduler(scheduler) {}
  void Initialize() override;

  const Observable<RewardOverlayDto>& ShowOverlay() const { return _showOverlay; }  // now

 private:
  void TryToDisplayReward();

  IDisposer& _life;
  const RewardOverlayTrigger& _trigger;
  PanelManagementService& _panels;
  Scheduler& _scheduler;
  std::queue<RewardOverlayDto> _overlaysQueue;
  Subject<RewardOverlayDto> _showOverlay;
};

}  // namespace varnholt
