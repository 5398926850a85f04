#include "game/videos/ads/MediationRewardedVideoAdapter.h"

#include "base/reactive/Merge.h"
#include "packages/promises/Promise.h"

namespace varnholt {
namespace {

std::string TextOf(const IAdInfo& info) {
  return "[AdUnitId: " + info.AdUnitIdentifier + ", Network: " + info.NetworkName +
         ", Placement: " + info.Placement + ", Creative: " + info.CreativeIdentifier + "]";
}
std::string TextOf(const IAdErrorInfo& error) {
  return FormatMessage("\nErrorInfo: {0}\nAdInfo: {1}",
                       {error.ErrorInfo, Optional::Match(
                                             error.AdInfo, [](const IAdInfo& info) { return TextOf(info); },
                                             [&error] { return "[AdUnitId: " + error.AdUnitId + "]"; })});
}

}  // namespace

// No advertiser hears of this device before the player has answered what they may know.
void MediationRewardedVideoAdapter::Initialize() {
  const DataPrivacyStatusProvider& privacy = _around.PrivacyStatus;
  MergeAsUnit(privacy.IsStatusAvailable(), privacy.OnPrivacyStateChanged())
      .Where([&privacy](Unit) {
        return privacy.IsStatusAvailable().Value() && !privacy.DataSharingDisabledByRemote();
      })
      .First()
      .Subscribe(_life, [this] { InitializeMediation(); });
}

void MediationRewardedVideoAdapter::InitializeMediation() {
  _around.Callback.SdkInitialized.Subscribe(_life, [this] { OnSdkInitialized(); });
  _around.Sdk.SetSdkKey(_around.Settings.Ads.SdkKey);
  _around.PrivacyStatus.OnPrivacyStateChanged().StartWith({}).Subscribe(_life,
                                                                        [this] { UpdateUserConsent(); });
  _around.Sdk.InitializeSdk();
}

void MediationRewardedVideoAdapter::OnSdkInitialized() {
  if (_around.Settings.Ads.SdkKey.empty()) return;
  FollowVideos();
  _around.Sdk.IsInitialized().IfTrue().First().Subscribe(_life, [this] {
    if (!IsLoaded()) LoadRewardedAd();
  });
}

void MediationRewardedVideoAdapter::FollowVideos() {
  const MediationSdkCallback& videos = _around.Callback;
  videos.RewardedAdLoaded.Subscribe(_life, [this] { Refresh(); });
  videos.RewardedAdLoadFailed.Subscribe(_life, [this](const IAdErrorInfo& error) {
    _around.Log.Warning("Rewarded Ad failed to load.\nErrorInfo: {0}", TextOf(error));
    _nextLoad.Set(_around.Time.After(_life, std::int64_t{1000} * _around.Settings.Ads.RetryInterval,
                                     [this] { LoadRewardedAd(); }));
  });
  videos.RewardedAdFailedToDisplay.Subscribe(_life, [this](const IAdErrorInfo& error) {
    _around.Log.Error("Rewarded Ad failed to display.\nErrorInfo: {0}", TextOf(error));
    Answer({RewardedVideoResult::Failed, error.AdInfo});
    LoadRewardedAd();
  });
  videos.RewardedAdDisplayed.Subscribe(_life, [this] { _videoOpened.OnNext(); });
  videos.RewardedAdReceivedReward.Subscribe(_life, [this](const IAdInfo& info) {
    Answer({RewardedVideoResult::Finished, Optional::Of(info)});
  });
  videos.RewardedAdHidden.Subscribe(_life, [this] {
    _videoClosed.OnNext();
    LoadRewardedAd();
  });
  _around.Dispatcher.OnApplicationPauseLeave().Subscribe(_life, [this] { Refresh(); });
}

void MediationRewardedVideoAdapter::UpdateUserConsent() {
  const DataPrivacyStatusProvider& privacy = _around.PrivacyStatus;
  _around.Sdk.SetHasUserConsent(!privacy.IsAnyDataRestricted());
  _around.Sdk.SetDoNotSell(!privacy.DataSellingAllowed());
  _around.Sdk.SetIsAgeRestrictedUser(privacy.IsUserAgeRestricted());
  _around.Sdk.SetUserId(privacy.PersonalizedDataAllowed() ? _around.Device.GetNativeId() : "");
}

void MediationRewardedVideoAdapter::LoadRewardedAd() {
  _nextLoad.Set(_around.Network.IsConnected().IfTrue().First().Subscribe(_life, [this] {
    const AdSettings& settings = _around.Settings.Ads;
    _adUnitId = _around.Build.Platform == RuntimePlatform::Ios ? settings.RewardedAdUnitIdIos
                                                               : settings.RewardedAdUnitIdAndroid;
    _around.Sdk.LoadRewardedAd(_adUnitId);
  }));
}

IPromise<AdResponse> MediationRewardedVideoAdapter::PlayRewardedVideo(RewardedVideoPlacement placement) {
  const std::string name = EnumHelper<RewardedVideoPlacement>::NameOf(placement);
  if (!IsLoaded()) {
    if (placement != RewardedVideoPlacement::ForcedDockAd)
      _around.Log.Error("Trying to show Rewarded Video when it's not ready! {0}", name);
    return Promise::Resolve(AdResponse{RewardedVideoResult::Failed});
  }
  return Promise::Create<AdResponse>([&](const IResolver<AdResponse>& request) {
    _request = request;
    _isReady.Set(false);
    _around.Sdk.ShowRewardedAd(_adUnitId, name);
  });
}

void MediationRewardedVideoAdapter::Answer(const AdResponse& response) {
  if (!_request) return;
  const IResolver<AdResponse> request = *_request;
  _request.reset();
  request.Resolve(response);
}

}  // namespace varnholt
