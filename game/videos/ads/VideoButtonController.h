#pragma once
#include "base/container/Factory.h"
#include "game/videos/ads/VideoButton.h"
#include "game/videos/ads/VideoPlayer.h"

namespace varnholt {

// Makes a button pay with a video:
//
//   _watch = _makeVideoButton(RewardedVideoPlacement::AdBoost, View().WatchButton(), [this](auto result) { …
//   });
class VideoButtonController {
 public:
  using Factory = varnholt::Factory<VideoButtonController(
      RewardedVideoPlacement placement, const VideoButton& view, IAdService::OnResult result)>;
  VideoButtonController(RewardedVideoPlacement placement, const VideoButton& view,
                        IAdService::OnResult result, IDisposer& life, VideoPlayer& videos)
      : _view(view) {
    videos.Ads().VideoState().Subscribe(life, [this](RewardedVideoState state) { _view.SetState(state); });
    videos.Ads().NoAdsModeEnabled().Subscribe(life, [this](bool noAds) { _view.SetForVideo(!noAds); });
    videos.Ads().IsAdReady().Subscribe(life, [this](bool ready) { _view.Button().SetInteractable(ready); });
    _view.Button().OnClickInteractable().Subscribe(life, [placement, result = std::move(result), &life,
                                                          &videos] { videos.Play(placement, life, result); });
  }

 private:
  VideoButton _view;
};

}  // namespace varnholt
