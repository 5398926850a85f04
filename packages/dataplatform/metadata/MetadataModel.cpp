/*
 * Fills events with metadata and decides when enough is known to send them. The table of
 * essentials drives both CheckComplete, which publishes what is missing, and UpdateEssential,
 * which fills gaps in an event. The country code can come from the device locale until
 * AllowGeoClientCall permits a request, whose answer arrives through a callback. Nothing here
 * listens to the providers for changes, so whoever changes an essential value there must call
 * CheckComplete.
 */
#include "packages/dataplatform/metadata/MetadataModel.h"

#include "base/text/StringExtensions.h"
#include "packages/dataplatform/metadata/DeviceCulture.h"
#include "packages/technicalhealth/MemoryUsageProvider.h"

namespace varnholt {
namespace {

constexpr TimeSpan kTimeUntilCountryCodeUpdate = TimeSpan::FromDays(2);

using Around = MetadataModel::Surroundings;

// What must be known before events are sent.
struct PropertyCheck {
  const char* Name;
  // Captureless lambdas convert to this plain pointer, which lets the table be constexpr; Field
  // names the event member that takes the value.
  Known (*Value)(const Around& around);
  Known EventDto::*Field;
};
// A new row extends both the completeness check and the late filling; Name is what
// IncompleteProperties shows.
constexpr PropertyCheck kEssential[] = {
    {"GameBackendId", [](const Around& a) { return a.Client.GameBackendId(); }, &EventDto::GameBackendId},
    {"AppBuildNumber", [](const Around& a) { return a.Client.AppBuildNumber(); },
     &EventDto::AppVersionCurrent},
    {"DeviceId", [](const Around& a) { return a.Device.DeviceId(); }, &EventDto::DeviceId},
    {"BundleIdentifier", [](const Around& a) { return a.Device.BundleIdentifier(); },
     &EventDto::BundleIdentifier},
    {"OperatingSystem", [](const Around& a) { return a.Device.OperatingSystem(); },
     &EventDto::OperatingSystem},
    {"AttributionId", [](const Around& a) { return a.Attribution.Id(); }, &EventDto::AttributionId},
    {"CountryCode", [](const Around& a) { return a.Installation.CountryCode(); }, &EventDto::CountryCode},
    {"CurrentCountryCode", [](const Around& a) { return a.Installation.CurrentCountryCode(); },
     &EventDto::CurrentCountryCode},
    {"VersionAtInstall", [](const Around& a) { return a.Installation.VersionAtInstall(); },
     &EventDto::AppVersionAtInstall},
};

bool IsEmpty(const Known& value) { return !value || value->empty(); }
bool IsCountry(const std::string& code) {
  return code != IpGeolocationClient::K_unknownCountryCode && code != IpGeolocationClient::K_errorCountryCode;
}

TechnicalHealth HealthOf(const FPSProvider& frames, const StorageStats& storage) {
  const MemoryUsageProvider memory;
  return {.FramesPerSecond = frames.FPS(),
          .AllocatedRamMb = memory.GetRamUsageMb(),
          .TotalReservedMemoryMb = memory.GetTotalReservedMemoryMb(),
          .TotalAllocatedMemoryMb = memory.GetTotalAllocatedMemoryMb(),
          .PersistentDataSizeMb = storage.CurrentPersistentDataSize(),
          .ComputeShaderSupported = false,  // the game draws without them
          .AndroidAppSizeMb = storage.CurrentAndroidAppSize(),
          .AndroidCacheSizeMb = storage.CurrentAndroidCacheSize(),
          .AndroidDataSizeMb = storage.CurrentAndroidDataSize(),
          .AndroidExternalCacheSizeMb = storage.CurrentAndroidExternalCacheSize()};
}

}  // namespace

MetadataModel::MetadataModel(IDisposer& life, const Surroundings& around) : _life(life), _around(around) {
  IInstallationMetadata& installation = around.Installation;
  // Written only while empty, so an update of the app keeps the first version. An unknown build
  // number stores "", which still counts as missing.
  if (IsEmpty(installation.VersionAtInstall()))
    installation.SetVersionAtInstall(around.Client.AppBuildNumber().value_or(""));
  if (!installation.InstallTime()) installation.SetInstallTime(around.Time.UtcNow());
  UpdateCountryCode();
  // UpdateCountryCode may return without checking, so this call makes sure both properties get
  // their first value.
  CheckComplete();
}

void MetadataModel::SetAllowIncompleteMetadata(bool allow) {
  _allowIncompleteMetadata = allow;
  CheckComplete();
}

void MetadataModel::AddOrReplaceProvider(const IMetadata& metadata) {
  // The first match wins: an object that is both a progress and an A/B test provider replaces only
  // the progress one. The pointer is kept, so the provider must live until it is replaced or the
  // model is gone.
  if (const auto* progress = dynamic_cast<const IProgressMetadataService*>(&metadata)) {
    _progress = progress;
  } else if (const auto* abTests = dynamic_cast<const IAbTestMetadataService*>(&metadata)) {
    _abTests = abTests;
  } else if (const auto* session = dynamic_cast<const ISessionMetadata*>(&metadata)) {
    _session = session;
  }
  CheckComplete();
}

void MetadataModel::Populate(EventDto& event) {
  event.SetClient(_around.Client);
  event.SetDevice(_around.Device);
  event.SetAttribution(_around.Attribution);
  event.SetInstallation(_around.Installation);
  event.SetTechnicalHealth(HealthOf(_around.Frames, _around.Storage));
  event.HasNetworkConnectivity = _around.Connectivity.IsAvailable().Value();
  if (_progress && !event.ExcludeMetadata) event.Progress = _progress->GetProgressMetadata();
  if (_abTests && !event.ExcludeMetadata) event.ABTestMetadata = _abTests->CurrentAbTestMetadata();
  // Set even when the event excludes metadata, unlike the two above.
  if (_session) event.CurrentSessionStartClientTimeUtc = _session->CurrentSessionStartClientTimeUtc();
}

void MetadataModel::UpdateEssential(EventDto& event) {
  for (const PropertyCheck& check : kEssential) {
    // What the event recorded when it happened has priority over the present value.
    if (!IsEmpty(event.*check.Field)) continue;
    if (Known value = check.Value(_around); !IsEmpty(value)) event.*check.Field = std::move(value);
  }
}

void MetadataModel::Withhold(EventDto& event) {
  if (event.ExcludeMetadata) return;
  // An id recorded earlier is blanked only when the client reports none any more.
  if (IsEmpty(_around.Client.MobileAdvertiserId())) event.MobileAdvertiserId = "";
  event.SetAttribution(_around.Attribution);
}

void MetadataModel::CheckComplete() {
  std::vector<std::string> missing;
  for (const PropertyCheck& check : kEssential)
    if (IsEmpty(check.Value(_around))) missing.emplace_back(check.Name);
  // Worked out before missing is moved away. With incomplete metadata allowed this is true while
  // the list may still name gaps.
  const bool complete = _allowIncompleteMetadata || missing.empty();
  // Goes first so that whoever reacts to Complete finds the matching list.
  _incompleteProperties.Set(std::move(missing));
  _complete.Set(complete);
}

void MetadataModel::AllowGeoClientCall() {
  _allowGeoClientCall = true;
  UpdateCountryCode();
}

// Until the player has answered what data may be used for, the phone's own settings must do.
void MetadataModel::UpdateCountryCode() {
  IInstallationMetadata& installation = _around.Installation;
  if (Known country = installation.CountryCode(); !IsEmpty(country)) {
    const bool isGuess = installation.IsCountryCodeLocal() || !IsCountry(*country);
    if (_allowGeoClientCall && isGuess) {
      // Emptied so that SetCountryCode, which writes only into an empty code, can put the server's
      // answer in its place.
      installation.SetCountryCode("");
    } else {
      const DateTime now = _around.Time.UtcNow();
      // Without a time the two days start now, which makes known 0 and returns below.
      if (!installation.LastCountryCodeUpdateTime()) installation.SetLastCountryCodeUpdateTime(now);
      if (IsEmpty(installation.CurrentCountryCode())) installation.SetCurrentCountryCode(*country);
      const TimeSpan known = now - *installation.LastCountryCodeUpdateTime();  // below 0: the clock was ahead
      // 47 hours returns here; 48 hours or a negative span goes on to the choice below.
      if (known >= TimeSpan() && known < kTimeUntilCountryCodeUpdate) return;
    }
  }
  if (_allowGeoClientCall) {
    RequestCountryCode();
  } else if (installation.IsCountryCodeLocal()) {  // what a server has said stays until it may be asked again
    SetLocalCountryCode();
  }
}

void MetadataModel::RequestCountryCode() {
  _around.GeoClient.GetGeoData().Then(_life, [this](const GeoResult& result) {
    // Without an answer what was known stays, and the next start asks again.
    const bool isAnswer = IsCountry(result.CountryCode);
    if (!isAnswer && !IsEmpty(_around.Installation.CountryCode())) return;
    // Set before the code, because SetCountryCode ends in CheckComplete and its observers should
    // find the flag up to date.
    _around.Installation.SetIsCountryCodeLocal(!isAnswer);
    if (isAnswer) {
      SetCountryCode(result.CountryCode, result.Time);
    } else {
      SetLocalCountryCode();
    }
  });
}

// Region is "XX" when the locale names none, so even then a non-empty code is stored.
void MetadataModel::SetLocalCountryCode() { SetCountryCode(DeviceCulture().Region, _around.Time.UtcNow()); }

void MetadataModel::SetCountryCode(const std::string& code, DateTime time) {
  IInstallationMetadata& installation = _around.Installation;
  // Written only while empty: a game installed in DE and later answered with FR keeps DE here, and
  // the current code becomes FR.
  if (IsEmpty(installation.CountryCode())) installation.SetCountryCode(code);
  installation.SetCurrentCountryCode(code);
  installation.SetLastCountryCodeUpdateTime(time);
  CheckComplete();
}

}  // namespace varnholt
