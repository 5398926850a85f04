#include "packages/dataplatform/events/EventDto.h"

#include "base/random/NewId.h"
#include "base/records/JsonRecord.h"

namespace varnholt {

EventDto::EventDto(std::string eventName, JsonText payload, bool excludeMetadata)
    : ExcludeMetadata(excludeMetadata),
      EventId(NewId()),
      EventName(std::move(eventName)),
      Payload(std::move(payload)) {}

void EventDto::SetClient(const IClientMetadata& client) {
  AppId = client.AppId();
  if (ExcludeMetadata) return;
  SavegameId = client.SavegameId();
  AppVersionCurrent = client.AppBuildNumber();
  BuildHash = client.BuildHash();
  GameBackendId = client.GameBackendId();
  NubeloId = client.NubeloId();
  GooglePlayId = client.GooglePlayId();
  AppleGameCenterId = client.AppleGameCenterId();
  SocialSdkId = client.SocialSdkId();
  MobileAdvertiserId = client.MobileAdvertiserId();
  TreskToken = client.TreskToken();
  DataPlatformSdkVersion = client.DataPlatformVersion();
  BillingCountry = client.BillingCountry();
}

void EventDto::SetDevice(const IDeviceMetadata& device) {
  BundleIdentifier = device.BundleIdentifier();
  if (ExcludeMetadata) return;
  DeviceId = device.DeviceId();
  DeviceLanguage = device.DeviceLanguage();
  GameLanguage = device.GameLanguage();
  OperatingSystem = device.OperatingSystem();
  OperatingSystemVersion = device.OperatingSystemVersion();
  DeviceModel = device.DeviceModel();
  DeviceResolution = device.Resolution();
  RamSizeMegabytes = device.RamSizeMb();
  CurrentClientTimeUtc = device.CurrentTimeUtc();
  CurrentClientTimeZone = device.CurrentTimeZone();
  OnWifi = device.OnWifi();
}

void EventDto::SetAttribution(const IAttributionMetadata& attribution) {
  if (ExcludeMetadata) return;
  OrganicAttribution = attribution.Organic();
  AttributionId = attribution.Id();
  MediaSource = attribution.MediaSource();
}

void EventDto::SetInstallation(IInstallationMetadata& installation) {
  if (ExcludeMetadata) return;
  SequenceNumber = installation.CurrentSequenceNumber();
  if (SequenceNumber) installation.SetCurrentSequenceNumber(*SequenceNumber + 1);
  AppVersionAtInstall = installation.VersionAtInstall();
  CountryCode = installation.CountryCode();
  CurrentCountryCode = installation.CurrentCountryCode();
  InstallationClientTimeUtc = installation.InstallTime();
  if (!InstallationClientTimeUtc) return;
  AppVersionAtFirstInstall = installation.VersionAtFirstInstall();
  InstallationClientTimeFirstUtc = installation.FirstInstallTime();
}

void EventDto::SetTechnicalHealth(const varnholt::TechnicalHealth& health) {
  if (!ExcludeMetadata) TechnicalHealth = AsJson(health);
}

void EventDto::Tell(Fields& f) {
  f("ExcludeMetadata", ExcludeMetadata);
  f("EventId", EventId);
  f("EventVersion", EventVersion);
  f("EventName", EventName);
  f("AppVersionCurrent", AppVersionCurrent);
  f("BundleIdentifier", BundleIdentifier);
  f("BillingCountry", BillingCountry);
  f("CurrentCountryCode", CurrentCountryCode);
  f("CountryCode", CountryCode);
  f("DeviceLanguage", DeviceLanguage);
  f("GameLanguage", GameLanguage);
  f("DeviceModel", DeviceModel);
  f("DeviceResolution", DeviceResolution);
  f("DeviceId", DeviceId);
  f("GameBackendId", GameBackendId);
  f("NubeloId", NubeloId);
  f("SavegameId", SavegameId);
  f("GooglePlayId", GooglePlayId);
  f("AppleGameCenterId", AppleGameCenterId);
  f("SocialSdkId", SocialSdkId);
  f("OperatingSystem", OperatingSystem);
  f("OperatingSystemVersion", OperatingSystemVersion);
  f("RamSizeMegabytes", RamSizeMegabytes);
  f("AppId", AppId);
  f("CurrentClientTimeUtc", CurrentClientTimeUtc);
  f("CurrentClientTimeZone", CurrentClientTimeZone);
  f("OrganicAttribution", OrganicAttribution);
  f("SequenceNumber", SequenceNumber);
  f("AppVersionAtInstall", AppVersionAtInstall);
  f("AppVersionAtFirstInstall", AppVersionAtFirstInstall);
  f("InstallationClientTimeUtc", InstallationClientTimeUtc);
  f("InstallationClientTimeFirstUtc", InstallationClientTimeFirstUtc);
  f("BuildHash", BuildHash);
  f("OnWifi", OnWifi);
  f("Payload", Payload);
  f("AttributionId", AttributionId);
  f("MediaSource", MediaSource);
  f("MobileAdvertiserId", MobileAdvertiserId);
  f("Progress", Progress);
  f("ABTestMetadata", ABTestMetadata);
  f("TechnicalHealth", TechnicalHealth);
  f("SentEventTimeUtc", SentEventTimeUtc);
  f("HasNetworkConnectivity", HasNetworkConnectivity);
  f("CurrentSessionStartClientTimeUtc", CurrentSessionStartClientTimeUtc);
  f("TreskToken", TreskToken);
  f("DataPlatformSdkVersion", DataPlatformSdkVersion);
}

}  // namespace varnholt
