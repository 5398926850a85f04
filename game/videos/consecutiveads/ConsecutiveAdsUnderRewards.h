#pragma once
#include "game/rewards/RewardOverlayPanelController.h"
#include "game/videos/consecutiveads/ConsecutiveAdController.h"

namespace varnholt {

// Under a reward that came from a video stands how many more bring a gift, as long as there are any today.
class ConsecutiveAdsUnderRewards final : public IInitializable {
 public:
  ConsecutiveAdsUnderRewards(IDisposer& life, const PanelManagementService& panels,
                             const RewardOverlayPanelController& overlay,
                             const Lazy<RewardOverlayPanelView>& view, const ConsecutiveAdModel& gifts,
                             const ConsecutiveAdController::Factory& make)
      : _life(life), _panels(panels), _overlay(overlay), _view(view), _gifts(gifts), _make(make) {}
  void Initialize() override {
    ForPanel<RewardOverlayPanelView>(_panels.PanelOpened()).Subscribe(_life, [this] {
      if (_overlay.Reward().ShowConsecutiveAds && !_gifts.AllRewardsClaimed())
        _shown = _make(ConsecutiveAdView(_view->ShowConsecutiveAdPlacement()));
    });
    ForPanel<RewardOverlayPanelView>(_panels.PanelClosed()).Subscribe(_life, [this] { _shown.reset(); });
  }

 private:
  IDisposer& _life;
  const PanelManagementService& _panels;
  const RewardOverlayPanelController& _overlay;
  const Lazy<RewardOverlayPanelView> _view;
  const ConsecutiveAdModel& _gifts;
  const ConsecutiveAdController::Factory& _make;
  std::shared_ptr<ConsecutiveAdController> _shown;
};

}  // namespace varnholt
