#pragma once
#include "base/container/Serves.h"
#include "game/videos/ads/IAdService.h"

namespace varnholt {

// Shows no video: the test says how each one ends.
struct VideosOnDemand final : IAdService {
  using Interfaces = Serves<IAdService>;
  void PlayRewardedVideo(RewardedVideoPlacement placement, IDisposer&, OnResult result) override {
    asked = placement;
    onResult = std::move(result);
  }
  void End(RewardedVideoResult how) {
    std::exchange(onResult, {})(how);
    if (how == RewardedVideoResult::Finished) processed.OnNext(asked);
  }
  const IReadOnlyReactiveProperty<bool>& IsAdReady() const override { return ready; }
  const IReadOnlyReactiveProperty<RewardedVideoState>& VideoState() const override { return state; }
  const Observable<RewardedVideoPlacement>& AdWatchedCallback() const override { return processed; }
  const Observable<RewardedVideoPlacement>& AdProcessedCallback() const override { return processed; }
  bool ShowingVideo() const override { return static_cast<bool>(onResult); }
  const ReactiveProperty<bool>& NoAdsModeEnabled() const override { return noAds; }

  ReactiveProperty<bool> ready{true}, noAds;
  ReactiveProperty<RewardedVideoState> state;
  Subject<RewardedVideoPlacement> processed;
  RewardedVideoPlacement asked{};
  OnResult onResult;
};

}  // namespace varnholt
