#pragma once
#include "game/rewards/IRewardOverlayTrigger.h"
#include "game/rewards/RewardOverlayPanelView.h"
#include "game/screen/panels/PanelManagementService.h"
#include "game/videos/ads/VideoPlayer.h"

namespace varnholt {

// For what is offered now and then: plays its video, celebrates what it brought, and tells when the player
// has seen that.
class VideoRewards {
 public:
  VideoRewards(VideoPlayer& videos, const PanelManagementService& panels,
               const IRewardOverlayTrigger& celebration)
      : _videos(videos), _panels(panels), _celebration(celebration) {}

  const IAdService& Ads() const { return _videos.Ads(); }
  void Play(RewardedVideoPlacement placement, IDisposer& owner, std::function<RewardOverlayDto()> pay,
            std::function<void()> afterwards) {
    _videos.Play(
        placement, owner,
        [this, &owner, pay = std::move(pay), afterwards = std::move(afterwards)](RewardedVideoResult result) {
          if (result != RewardedVideoResult::Finished) return;  // the offer stays
          RewardOverlayDto reward = pay();
          reward.ShowConsecutiveAds = true;
          ForPanel<RewardOverlayPanelView>(_panels.PanelClosed()).First().Subscribe(owner, afterwards);
          _celebration.ShowOverlay().OnNext(reward);
        });
  }

 private:
  VideoPlayer& _videos;
  const PanelManagementService& _panels;
  const IRewardOverlayTrigger& _celebration;
};

}  // namespace varnholt
