#pragma once
#include "base/container/IInitializable.h"
#include "base/container/Serves.h"
#include "base/logging/IMVPLogger.h"
#include "base/network/INetworkConnectionProvider.h"
#include "base/reactive/CustomLifecycle.h"
#include "engine/views/IActivityIndicator.h"
#include "game/shell/IAudioService.h"
#include "game/shell/PauseService.h"
#include "game/videos/ads/AdEventSource.h"
#include "game/videos/ads/IAdService.h"
#include "game/videos/ads/IRewardedVideoAdapter.h"
#include "platform/PlatformSettings.h"

namespace varnholt {

// While a video is shown the game is silent and stands still. However it ends, the game goes on when it is
// gone.
class AdService final : public IAdService, public IInitializable {
 public:
  using Interfaces = Serves<IAdService>;
  struct Surroundings {
    IRewardedVideoAdapter& Adapter;
    const INetworkConnectionProvider& Network;
    PauseService& Pause;
    IAudioService& SoundSwitches;
    IActivityIndicator& Activity;
    AdEventSource& AdEvents;
    const PlatformSettings& Settings;
    Scheduler& Time;
    IMVPLogger& Log;
  };
  AdService(IDisposer& life, const Surroundings& around);
  void Initialize() override;

  void PlayRewardedVideo(RewardedVideoPlacement placement, IDisposer& owner, OnResult result) override;
  const IReadOnlyReactiveProperty<bool>& IsAdReady() const override { return _isAdReady; }
  const IReadOnlyReactiveProperty<RewardedVideoState>& VideoState() const override { return _videoState; }
  const Observable<RewardedVideoPlacement>& AdWatchedCallback() const override { return _watched; }
  const Observable<RewardedVideoPlacement>& AdProcessedCallback() const override { return _processed; }
  bool ShowingVideo() const override { return _showingVideo; }
  const ReactiveProperty<bool>& NoAdsModeEnabled() const override { return _noAdsModeEnabled; }

 private:
  void Show(RewardedVideoState state);
  void OnAdOpened();
  void OnAdClosed();

  IDisposer& _life;
  const Surroundings& _around;
  ReactiveProperty<bool> _noAdsModeEnabled;
  ReactiveProperty<RewardedVideoState> _videoState;
  IReadOnlyReactiveProperty<bool> _isAdReady;
  Subject<RewardedVideoPlacement> _watched, _processed;
  bool _showingVideo = false;
  CustomLifecycle _loading;
};

}  // namespace varnholt
