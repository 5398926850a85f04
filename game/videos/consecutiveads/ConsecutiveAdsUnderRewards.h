#pragma once
#include "game/rewards/RewardOverlayPanelView.h"
#include "game/screen/panels/PanelManagementService.h"
#include "game/videos/consecutiveads/ConsecutiveAdController.h"

namespace varnholt {

// Under a reward that came from a video stands how many more bring a gift.
class ConsecutiveAdsUnderRewards final : public IInitializable {
 public:
  ConsecutiveAdsUnderRewards(IDisposer& life, const PanelManagementService& panels,
                             const Lazy<RewardOverlayPanelView>& reward,
                             const ConsecutiveAdController::Factory& make)
      : _life(life), _panels(panels), _reward(reward), _make(make) {}
  void Initialize() override {
    ForPanel<RewardOverlayPanelView>(_panels.PanelOpened()).Subscribe(_life, [this] {
      Node* const place = _reward->ConsecutiveAds();
      _shown = place ? _make(ConsecutiveAdView(*place)) : nullptr;
    });
    ForPanel<RewardOverlayPanelView>(_panels.PanelClosed()).Subscribe(_life, [this] { _shown.reset(); });
  }

 private:
  IDisposer& _life;
  const PanelManagementService& _panels;
  const Lazy<RewardOverlayPanelView> _reward;
  const ConsecutiveAdController::Factory& _make;
  std::shared_ptr<ConsecutiveAdController> _shown;
};

}  // namespace varnholt
