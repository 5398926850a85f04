#pragma once
#include <functional>

#include "base/reactive/ReactiveProperty.h"
#include "game/videos/ads/RewardedVideo.h"

namespace varnholt {

// Shows videos for a reward. Whoever asks for one looks at VideoState first, or leaves that to a
// VideoButtonController:
//
//   ads.PlayRewardedVideo(RewardedVideoPlacement::EnergyAd, life, [this](RewardedVideoResult result) { … });
//
// Who closes the video early gets no result at all, and no reward.
class IAdService {
 public:
  using OnResult = std::function<void(RewardedVideoResult)>;
  virtual ~IAdService() = default;
  virtual void PlayRewardedVideo(RewardedVideoPlacement placement, IDisposer& owner, OnResult result) = 0;
  virtual const IReadOnlyReactiveProperty<bool>& IsAdReady() const = 0;
  virtual const IReadOnlyReactiveProperty<RewardedVideoState>& VideoState() const = 0;
  virtual const Observable<RewardedVideoPlacement>& AdWatchedCallback() const = 0;  // to its end
  // The same, and every reward that came without its video.
  virtual const Observable<RewardedVideoPlacement>& AdProcessedCallback() const = 0;
  virtual bool ShowingVideo() const = 0;
  // Whoever has bought "No more videos" gets every reward at once.
  virtual const ReactiveProperty<bool>& NoAdsModeEnabled() const = 0;

  // Where it isn't the player's fault that a video fails, the reward comes all the same.
  static OnResult ToGrantOnFailAction(std::function<void()> action) {
    return [action = std::move(action)](RewardedVideoResult) { action(); };
  }
  void PlayRewardedVideoAndGrantOnFail(RewardedVideoPlacement placement, IDisposer& owner,
                                       std::function<void()> action) {
    PlayRewardedVideo(placement, owner, ToGrantOnFailAction(std::move(action)));
  }
};

}  // namespace varnholt
