#pragma once
#include "game/reports/partners/AnalyticsEventType.h"
#include "game/reports/partners/AttributionService.h"

namespace varnholt {

// Tells the attribution SDK how far a player has come, with consent only. What happens before the SDK has
// started is never told.
class AttributionAnalyticsProvider final {
 public:
  AttributionAnalyticsProvider(AttributionSdk& sdk, const AttributionService& service,
                               const IDataPrivacyService& privacy, const DataPrivacyConfig& config,
                               const BuildKind& build)
      : _sdk(sdk),
        _service(service),
        _privacy(privacy),
        _config(config),
        _metadata{{"for_testing", LogText(build.IsDebug)}, {"qx_success", "true"}} {}

  void TrackEvent(AnalyticsEventType eventType) {
    if (!_service.Initialized().Value() || !_privacy.GetConsentStatus(_config.Attribution)) return;
    _sdk.SendEvent(ToAttributionEvent(eventType), _metadata);
  }

 private:
  AttributionSdk& _sdk;
  const AttributionService& _service;
  const IDataPrivacyService& _privacy;
  const DataPrivacyConfig& _config;
  const AttributionSdk::Texts _metadata;
};

}  // namespace varnholt
