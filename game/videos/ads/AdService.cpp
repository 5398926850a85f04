#include "game/videos/ads/AdService.h"

#include "base/reactive/CombineLatest.h"

namespace varnholt {

using enum RewardedVideoState;

AdService::AdService(IDisposer& life, const Surroundings& around)
    : _life(life),
      _around(around),
      _isAdReady(ToProperty(
          CombineLatest(_videoState, _noAdsModeEnabled,
                        [](RewardedVideoState state, bool noAds) { return noAds || state == Ready; }),
          life)),
      _loading(life) {}

void AdService::Initialize() {
  const IRewardedVideoAdapter& adapter = _around.Adapter;
  CombineLatest(adapter.IsReady(), _around.Network.IsConnected(), _noAdsModeEnabled,
                [](bool ready, bool connected, bool noAds) {
                  return noAds || (connected && ready) ? Ready : connected ? Refreshing : NoInternet;
                })
      .Subscribe(_life, [this](RewardedVideoState state) { Show(state); });
  adapter.VideoOpened().Subscribe(_life, [this] { OnAdOpened(); });
  adapter.VideoClosed().Subscribe(_life, [this] { OnAdClosed(); });
  _around.Adapter.Initialize();
}

void AdService::Show(RewardedVideoState state) {
  _loading.Reset();
  _videoState.Set(state);
  if (state != Refreshing) return;
  _around.Time.After(_loading, std::int64_t{1000} * _around.Settings.Ads.LoadVideoTimeoutInSeconds,
                     [this] { _videoState.Set(Failed); });
}

void AdService::PlayRewardedVideo(RewardedVideoPlacement placement, IDisposer& owner, OnResult result) {
  if (_noAdsModeEnabled.Value()) {
    if (result) result(RewardedVideoResult::Finished);
    return _processed.OnNext(placement);
  }
  if (_showingVideo) return;  // a second finger on the button
  _showingVideo = true;
  _around.Activity.Show();
  const IPromise<AdResponse> video = _around.Adapter.PlayRewardedVideo(placement);
  if (result)
    video.Then(owner, [result = std::move(result)](const AdResponse& response) { result(response.Result); });
  video.Then(
      _life,
      [this, placement](const AdResponse& response) {
        // A video that was watched to its end stays on the screen until the player closes it: the game goes
        // on then.
        if (response.Result != RewardedVideoResult::Finished) return OnAdClosed();
        _watched.OnNext(placement);
        _processed.OnNext(placement);
        _around.AdEvents.LogAdWatched(placement, response);
      },
      [this](const Exception& error) {
        OnAdClosed();
        _around.Log.Error(error, "Unhandled error after playing rewarded video");
      });
}

void AdService::OnAdOpened() {
  _around.SoundSwitches.SetMuteAll(true);
  _around.Pause.Pause();
}

void AdService::OnAdClosed() {
  _showingVideo = false;
  _around.Activity.Hide();
  _around.SoundSwitches.SetMuteAll(false);
  _around.Pause.Unpause();
}

}  // namespace varnholt
