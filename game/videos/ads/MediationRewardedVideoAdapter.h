#pragma once
#include "base/app/IDispatcher.h"
#include "base/container/Serves.h"
#include "base/logging/IMVPLogger.h"
#include "base/network/INetworkConnectionProvider.h"
#include "base/reactive/Scheduler.h"
#include "base/reactive/SerialDisposable.h"
#include "game/shell/BuildKind.h"
#include "game/shell/NativeDeviceId.h"
#include "game/videos/ads/DataPrivacyStatusProvider.h"
#include "game/videos/ads/IRewardedVideoAdapter.h"
#include "platform/PlatformSettings.h"
#include "platform/ads/IMediationSdk.h"

namespace varnholt {

// Keeps one video loaded: the next one after each that was shown, after a while when there was none, and as
// soon as there is a network again.
class MediationRewardedVideoAdapter final : public IRewardedVideoAdapter {
 public:
  using Interfaces = Serves<IRewardedVideoAdapter>;
  struct Surroundings {
    IMediationSdk& Sdk;
    MediationSdkCallback& Callback;
    const PlatformSettings& Settings;
    const BuildKind& Build;
    NativeDeviceId& Device;
    const DataPrivacyStatusProvider& PrivacyStatus;
    const INetworkConnectionProvider& Network;
    const IDispatcher& Dispatcher;
    Scheduler& Time;
    IMVPLogger& Log;
  };
  MediationRewardedVideoAdapter(IDisposer& life, const Surroundings& around) : _life(life), _around(around) {}

  void Initialize() override;
  const IReadOnlyReactiveProperty<bool>& IsReady() const override { return _isReady; }
  const Observable<Unit>& VideoOpened() const override { return _videoOpened; }
  const Observable<Unit>& VideoClosed() const override { return _videoClosed; }
  IPromise<AdResponse> PlayRewardedVideo(RewardedVideoPlacement placement) override;

 private:
  void InitializeMediation();
  void OnSdkInitialized();
  void FollowVideos();
  void UpdateUserConsent();
  void LoadRewardedAd();
  void Answer(const AdResponse& response);
  bool IsLoaded() const { return !_adUnitId.empty() && _around.Sdk.IsRewardedAdReady(_adUnitId); }
  void Refresh() { _isReady.Set(IsLoaded()); }

  IDisposer& _life;
  const Surroundings& _around;
  ReactiveProperty<bool> _isReady;
  Subject<Unit> _videoOpened, _videoClosed;
  std::string _adUnitId;  // of the last one that was asked for
  std::optional<IResolver<AdResponse>> _request;
  SerialDisposable _nextLoad;  // waits for the network, or until it is time to try again
};

}  // namespace varnholt
