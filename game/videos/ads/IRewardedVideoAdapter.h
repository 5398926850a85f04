#pragma once
#include "base/reactive/ReactiveProperty.h"
#include "game/videos/ads/RewardedVideo.h"
#include "packages/promises/IPromise.h"

namespace varnholt {

// Has a video at hand whenever it can.
class IRewardedVideoAdapter {
 public:
  virtual ~IRewardedVideoAdapter() = default;
  virtual void Initialize() = 0;
  virtual const IReadOnlyReactiveProperty<bool>& IsReady() const = 0;
  virtual const Observable<Unit>& VideoOpened() const = 0;
  virtual const Observable<Unit>& VideoClosed() const = 0;
  // Stays open when the player leaves the video early.
  virtual IPromise<AdResponse> PlayRewardedVideo(RewardedVideoPlacement placement) = 0;
};

}  // namespace varnholt
