#pragma once
#include "base/container/Serves.h"
#include "base/reactive/Scheduler.h"
#include "platform/SdkCalls.h"
#include "platform/ads/IMediationSdk.h"
#include "platform/ads/ITestAudience.h"
#include "platform/network/PhoneNetwork.h"

namespace varnholt {

// Behaves as ad networks do, with their waits and failures, and tells nobody who watched what. Testers may
// take its videos away.
class TestAdNetwork final : public IMediationSdk {
 public:
  using Interfaces = Serves<IMediationSdk, TestAdNetwork>;
  TestAdNetwork(IDisposer& life, const PhoneNetwork& networkSwitch, Scheduler& time, ITestAudience& audience,
                MediationSdkCallback& callback)
      : _life(life), _networkSwitch(networkSwitch), _time(time), _audience(audience), _callback(callback) {}

  const IReadOnlyReactiveProperty<bool>& IsInitialized() const override { return _isInitialized; }
  void SetUserId(const std::string& userId) override { Calls.Add("SetUserId", userId); }
  void SetDoNotSell(bool doNotSell) override { Calls.Add("SetDoNotSell", doNotSell); }
  void SetHasUserConsent(bool consent) override { Calls.Add("SetHasUserConsent", consent); }
  void SetIsAgeRestrictedUser(bool restricted) override { Calls.Add("SetIsAgeRestrictedUser", restricted); }
  void SetSdkKey(const std::string&) override { Calls.Add("SetSdkKey"); }
  void InitializeSdk() override;
  bool IsRewardedAdReady(const std::string& adUnitId) const override { return _loaded == adUnitId; }
  void ShowRewardedAd(const std::string& adUnitId, const std::string& placement) override;
  void LoadRewardedAd(const std::string& adUnitId) override;

  // For testers
  bool HasNoFill = false;       // nobody wants to advertise
  bool FailsToDisplay = false;  // the next video breaks before it begins
  SdkCalls Calls;

 private:
  IAdInfo InfoOf(const std::string& adUnitId, const std::string& placement) const;
  void Show(const IAdInfo& video);
  void Reward(const IAdInfo& video);

  IDisposer& _life;
  const PhoneNetwork& _networkSwitch;
  Scheduler& _time;
  ITestAudience& _audience;
  MediationSdkCallback& _callback;
  ReactiveProperty<bool> _isInitialized;
  std::string _loaded;
  int _shown = 0;
};

}  // namespace varnholt
