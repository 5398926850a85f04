/*
 * Starts the attribution SDK once the privacy status is known, and stores where the player came
 * from while there is consent. Consent is applied before the SDK's Init and again at each privacy
 * change; without it the stored source is emptied.
 */
#pragma once
#include "base/container/IInitializable.h"
#include "base/reactive/CustomLifecycle.h"
#include "engine/storage/IPlayerPrefs.h"
#include "game/reports/partners/AttributionCallbackTracker.h"
#include "game/shell/BuildKind.h"
#include "game/shell/NativeDeviceId.h"
#include "packages/dataprivacy/DataPrivacyConfig.h"
#include "packages/dataprivacy/IDataPrivacyService.h"

namespace varnholt {

// Learns which advertisement brought the player here, if any did.
class AttributionService final : public IInitializable {
 public:
  struct Surroundings {
    AttributionSdk& Sdk;
    AttributionCallbackTracker& Callbacks;
    const IDataPrivacyService& Privacy;
    const DataPrivacyConfig& Config;
    const PlatformSettings& Settings;
    IPlayerPrefs& Prefs;
    const BuildKind& Build;
    NativeDeviceId& Device;
  };
  AttributionService(IDisposer& life, const Surroundings& around)
      : _life(life), _around(around), _consenting(life) {}
  // Turns true at the end of Start. AttributionAnalyticsProvider sends nothing before that.
  const IReadOnlyReactiveProperty<bool>& Initialized() const { return _initialized; }
  void Initialize() override;

 private:
  void Start();
  void ApplyConsent();
  void Keep(const AttributionCallbackTracker::Data& data);

  IDisposer& _life;
  // Borrowed, so the Surroundings object must outlive the service.
  const Surroundings& _around;
  // Reset whenever consent is applied, so that repeated changes never leave two subscriptions that
  // store the data.
  CustomLifecycle _consenting;
  ReactiveProperty<bool> _initialized;
};

}  // namespace varnholt
