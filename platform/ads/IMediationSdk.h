#pragma once
#include "base/reactive/ReactiveProperty.h"
#include "base/reactive/Subject.h"
#include "platform/ads/IAdInfo.h"

namespace varnholt {

// What finds a video for the game among the ad networks.
class IMediationSdk {
 public:
  virtual ~IMediationSdk() = default;
  virtual const IReadOnlyReactiveProperty<bool>& IsInitialized() const = 0;
  virtual void SetUserId(const std::string& userId) = 0;
  virtual void SetDoNotSell(bool doNotSell) = 0;
  virtual void SetHasUserConsent(bool consent) = 0;
  virtual void SetIsAgeRestrictedUser(bool restricted) = 0;
  virtual void SetSdkKey(const std::string& key) = 0;
  virtual void InitializeSdk() = 0;
  virtual bool IsRewardedAdReady(const std::string& adUnitId) const = 0;  // from its loading to its showing
  virtual void ShowRewardedAd(const std::string& adUnitId, const std::string& placement) = 0;
  virtual void LoadRewardedAd(const std::string& adUnitId) = 0;
};

// What it tells in return, always after the call has returned. A video that is displayed ends with its
// hiding; the reward comes before that, if the player has earned it.
struct MediationSdkCallback {
  Subject<Unit> SdkInitialized;
  Subject<IAdInfo> RewardedAdLoaded, RewardedAdDisplayed, RewardedAdClicked, RewardedAdHidden,
      RewardedAdReceivedReward, RewardedAdRevenuePaid;
  Subject<IAdErrorInfo> RewardedAdLoadFailed, RewardedAdFailedToDisplay;
};

}  // namespace varnholt
