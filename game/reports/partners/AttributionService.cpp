#include "game/reports/partners/AttributionService.h"

#include "base/reactive/Merge.h"

namespace varnholt {

// First the player is asked, where that has to be.
void AttributionService::Initialize() {
  _around.Privacy.IsStatusAvailable().IfTrue().First().Subscribe(_life, [this] { Start(); });
}

void AttributionService::Start() {
  AttributionSdk& sdk = _around.Sdk;
  sdk.SetDebug(_around.Build.IsDebug);
  sdk.SetCustomerUserId(_around.Device.GetNativeId());
  sdk.Init(_around.Settings.Attribution.DevKey, _around.Settings.Attribution.ItunesAppId, _around.Callbacks);
  sdk.Start();
  _around.Scheduler.NextFrame(_life, [this] { ApplyConsent(); });
  _around.Privacy.OnPrivacyStateChanged().Subscribe(_life, [this] { ApplyConsent(); });
  Merge(_around.Callbacks.OnConversionDataSuccess(), _around.Callbacks.OnAppOpenAttribution())
      .Subscribe(_life, [this](const AttributionCallbackTracker::Data& data) { Keep(data); });
  _initialized.Set(true);
}

void AttributionService::ApplyConsent() {
  const bool consent = _around.Privacy.GetConsentStatus(_around.Config.Attribution);
  if (!consent) _around.Sdk.SetSharingFilterForAllPartners();
  _around.Sdk.AnonymizeUser(!consent);
}

void AttributionService::Keep(const AttributionCallbackTracker::Data& data) {
  if (const auto status = data.find("qx_status"); status != data.end())
    _around.Prefs.SetOrganic(status->second.value_or(""));
  if (const auto source = data.find("media_source"); source != data.end())
    _around.Prefs.SetMediaSource(source->second.value_or(""));
}

}  // namespace varnholt
