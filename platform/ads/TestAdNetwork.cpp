#include "platform/ads/TestAdNetwork.h"

namespace varnholt {

void TestAdNetwork::InitializeSdk() {
  Calls.Add("InitializeSdk");
  constexpr int kFrames = 5;  // no network answers at once
  _time.AfterFrames(_life, kFrames, [this] {
    _isInitialized.Set(true);
    _callback.SdkInitialized.OnNext();
  });
}

void TestAdNetwork::LoadRewardedAd(const std::string& adUnitId) {
  constexpr std::int64_t kLoading = 1500;  // milliseconds
  _time.After(_life, kLoading, [this, adUnitId] {
    const bool isOnline = _networkSwitch.Reachability() != NetworkReachability::NotReachable;
    if (!isOnline || HasNoFill)
      return _callback.RewardedAdLoadFailed.OnNext({adUnitId, isOnline ? "No fill" : "No connection"});
    _loaded = adUnitId;
    _callback.RewardedAdLoaded.OnNext(InfoOf(adUnitId, ""));
  });
}

void TestAdNetwork::ShowRewardedAd(const std::string& adUnitId, const std::string& placement) {
  const IAdInfo video = InfoOf(adUnitId, placement);
  _loaded.clear();
  _time.NextFrame(_life, [this, video] {
    if (std::exchange(FailsToDisplay, false))
      return _callback.RewardedAdFailedToDisplay.OnNext(
          {video.AdUnitIdentifier, "The video is broken", Optional::Of(video)});
    Show(video);
  });
}

void TestAdNetwork::Show(const IAdInfo& video) {
  ++_shown;
  _callback.RewardedAdDisplayed.OnNext(video);
  _audience.Watch(video.Placement, {.onClick = [this, video] { _callback.RewardedAdClicked.OnNext(video); },
                                    .onEnd = [this, video] { Reward(video); },
                                    .onClose = [this, video] { _callback.RewardedAdHidden.OnNext(video); }});
}

void TestAdNetwork::Reward(const IAdInfo& video) {
  _callback.RewardedAdReceivedReward.OnNext(video);
  _callback.RewardedAdRevenuePaid.OnNext(video);
}

IAdInfo TestAdNetwork::InfoOf(const std::string& adUnitId, const std::string& placement) const {
  return {adUnitId, "TestNetwork", placement, "whale-" + std::to_string(_shown + 1), 0.01};
}

}  // namespace varnholt
