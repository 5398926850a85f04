#pragma once
#include "base/container/IInitializable.h"
#include "base/logging/ILogger.h"
#include "packages/dataprivacy/DataPrivacyConfig.h"
#include "packages/dataprivacy/IDataPrivacyService.h"
#include "platform/social/SocialSdk.h"

namespace varnholt {

// Starts the social SDK for players who have agreed to it. Whoever agrees later is counted from the next
// start on; whoever takes it back is no longer counted from then on.
class SocialSdkService final : public IInitializable {
 public:
  SocialSdkService(IDisposer& life, SocialSdk& sdk, const IDataPrivacyService& privacy,
                   const DataPrivacyConfig& config, Scheduler& time, ILogger& log)
      : _life(life), _sdk(sdk), _privacy(privacy), _config(config), _time(time), _log(log) {}

  void Initialize() override {
    _privacy.IsStatusAvailable().IfTrue().First().Subscribe(_life, [this] { Start(); });
  }

 private:
  bool HasConsent() const { return _privacy.GetConsentStatus(_config.SocialSdk); }
  void Start() {
    _sdk.LimitAppEventUsage(!HasConsent());
    if (!HasConsent()) return;
    if (_sdk.IsInitialized()) return _sdk.ActivateApp();
    _sdk.Init([this] { OnInitComplete(); },
              [this](bool isGameShown) { _time.SetTimeScale(isGameShown ? 1 : 0); });
  }
  void OnInitComplete() {
    if (!_sdk.IsInitialized()) return _log.Debug("Failed to Initialize the social SDK");
    ApplyConsent();  // it may have been withdrawn meanwhile
    _sdk.ActivateApp();
    _privacy.OnPrivacyStateChanged().Subscribe(_life, [this] { ApplyConsent(); });
  }
  void ApplyConsent() {
    const bool consent = HasConsent();
    _sdk.LimitAppEventUsage(!consent);
    _sdk.SetAutoLogAppEvents(consent);
    _sdk.SetAdvertiserIdCollection(consent);
    _sdk.SetAdvertiserTracking(consent);
    _sdk.SetDataProcessingOptions(consent ? std::vector<std::string>() : std::vector<std::string>{"LDU"}, 0,
                                  0);
  }

  IDisposer& _life;
  SocialSdk& _sdk;
  const IDataPrivacyService& _privacy;
  const DataPrivacyConfig& _config;
  Scheduler& _time;
  ILogger& _log;
};

}  // namespace varnholt
