#include "game/reports/partners/AttributionService.h"

#include "base/reactive/Merge.h"

namespace varnholt {

// The SDK starts after the player was asked, where that has to be, so that it knows the answer from the first
// moment.
void AttributionService::Initialize() {
  _around.Privacy.IsStatusAvailable().IfTrue().First().Subscribe(_life, [this] { Start(); });
}

void AttributionService::Start() {
  AttributionSdk& sdk = _around.Sdk;
  sdk.SetDebug(_around.Build.IsDebug);
  _around.Privacy.OnPrivacyStateChanged().StartWith({}).Subscribe(_life, [this] { ApplyConsent(); });
  sdk.Init(_around.Settings.Attribution.DevKey, _around.Settings.Attribution.ItunesAppId, _around.Callbacks);
  sdk.Start();
  _initialized.Set(true);
}

// How the player came here is kept, and told, for as long as the player agrees.
void AttributionService::ApplyConsent() {
  const bool consent = _around.Privacy.GetConsentStatus(_around.Config.Attribution);
  if (!consent) _around.Sdk.SetSharingFilterForAllPartners();
  _around.Sdk.AnonymizeUser(!consent);
  _around.Sdk.SetCustomerUserId(consent ? _around.Device.GetNativeId() : "");
  _consenting.Reset();
  if (consent) {
    Merge(_around.Callbacks.OnConversionDataSuccess(), _around.Callbacks.OnAppOpenAttribution())
        .Subscribe(_consenting, [this](const AttributionCallbackTracker::Data& data) { Keep(data); });
  } else {
    _around.Prefs.SetOrganic("");
    _around.Prefs.SetMediaSource("");
  }
}

void AttributionService::Keep(const AttributionCallbackTracker::Data& data) {
  if (const auto status = data.find("qx_status"); status != data.end())
    _around.Prefs.SetOrganic(status->second.value_or(""));
  if (const auto source = data.find("media_source"); source != data.end())
    _around.Prefs.SetMediaSource(source->second.value_or(""));
}

}  // namespace varnholt
