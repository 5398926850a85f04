/*
 * Listens for the reward panel to open and close, and fits the video gifts into it meanwhile. On
 * opening it asks the reward and the model whether they belong there, and makes a controller for
 * the panel's placement. On closing it lets go of that controller.
 */
#pragma once
#include "game/rewards/RewardOverlayPanelController.h"
#include "game/videos/consecutiveads/ConsecutiveAdController.h"

namespace varnholt {

// Under a reward that came from a video stands how many more bring a gift, as long as there are any today.
class ConsecutiveAdsUnderRewards final : public IInitializable {
 public:
  ConsecutiveAdsUnderRewards(IDisposer& life, const PanelManagementService& panels,
                             const RewardOverlayPanelController& celebrationPanel,
                             const Lazy<RewardOverlayPanelView>& view, const ConsecutiveAdModel& videoGifts,
                             const ConsecutiveAdController::Factory& makeConsecutiveAds)
      : _life(life),
        _panels(panels),
        _celebrationPanel(celebrationPanel),
        _view(view),
        _videoGifts(videoGifts),
        _makeConsecutiveAds(makeConsecutiveAds) {}
  void Initialize() override {
    ForPanel<RewardOverlayPanelView>(_panels.PanelOpened()).Subscribe(_life, [this] {
      // Asked only on opening: whoever claims the last gift in the open panel still sees the bar
      // until it closes.
      if (_celebrationPanel.Reward().ShowConsecutiveAds && !_videoGifts.AllRewardsClaimed())
        _shown = _makeConsecutiveAds(ConsecutiveAdView(_view->ShowConsecutiveAdPlacement()));
    });
    ForPanel<RewardOverlayPanelView>(_panels.PanelClosed()).Subscribe(_life, [this] { _shown.reset(); });
  }

 private:
  IDisposer& _life;
  const PanelManagementService& _panels;
  const RewardOverlayPanelController& _celebrationPanel;
  const Lazy<RewardOverlayPanelView> _view;
  const ConsecutiveAdModel& _videoGifts;
  const ConsecutiveAdController::Factory& _makeConsecutiveAds;
  // Empty while no gifts are shown; resetting it then does no harm.
  std::shared_ptr<ConsecutiveAdController> _shown;
};

}  // namespace varnholt
