#pragma once
#include "base/container/Lazy.h"
#include "base/container/Serves.h"
#include "base/reactive/Scheduler.h"
#include "engine/storage/PreferenceStore.h"
#include "packages/promises/Promise.h"
#include "platform/PlatformSettings.h"
#include "platform/consent/IConsentBanner.h"

namespace varnholt {

// Asks as a consent platform does, under any law, and tells nobody outside. It remembers the answer by
// itself, and asks no second time.
class TestConsentPlatform final : public IConsentPlatform {
 public:
  using Interfaces = Serves<IConsentPlatform, TestConsentPlatform>;
  static constexpr const char* kAnswer = "TestConsentPlatform.Answer";  // where it is remembered
  TestConsentPlatform(IDisposer& life, const PlatformSettings& settings, PreferenceStore& preferences,
                      Scheduler& time, const Lazy<IConsentBanner>& banner)
      : _life(life), _settings(settings), _preferences(preferences), _time(time), _banner(banner) {}

  IPromise<bool> Initialize(const std::string& rulesetId) override;
  bool IsInitialized() const override { return _isInitialized; }
  IPromise<ConsentResponse> ShowFirstLayer() override;
  ConsentVariant ActiveVariant() const override { return _settings.Consent.ActiveVariant; }
  IPromise<std::vector<TcfPurpose>> GetTcfData() override { return Promise::Resolve(Purposes()); }

  // What it holds, for testers
  const std::string& RulesetId() const { return _rulesetId; }
  std::vector<ServiceConsent> Services() const;
  std::vector<TcfPurpose> Purposes() const;

 private:
  void Remember(const ConsentResponse& response);

  IDisposer& _life;
  const PlatformSettings& _settings;
  PreferenceStore& _preferences;
  Scheduler& _time;
  const Lazy<IConsentBanner> _banner;
  std::string _rulesetId;
  bool _isInitialized = false;
};

}  // namespace varnholt
