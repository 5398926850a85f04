#pragma once
#include "packages/dataplatform/metadata/IMetadata.h"
#include "packages/dataplatform/metadata/TechnicalHealth.h"

namespace varnholt {

// One event on its way: what happened, and what was known of the game and the phone at that moment. Each
// text and date is written down once and arrives as it was.
struct EventDto {
  // The server takes no longer event, as its text, and no more of them at once.
  static constexpr std::size_t kLongest = 8 << 10, kMostSentTogether = 50;

  bool ExcludeMetadata = false;
  std::string EventId;
  std::int32_t EventVersion = 3;
  std::string EventName;
  Known AppVersionCurrent, BundleIdentifier, BillingCountry, CurrentCountryCode, CountryCode, DeviceLanguage,
      GameLanguage, DeviceModel, DeviceResolution, DeviceId, GameBackendId, NubeloId, SavegameId,
      GooglePlayId, AppleGameCenterId, SocialSdkId, OperatingSystem, OperatingSystemVersion;
  std::int64_t RamSizeMegabytes = 0;
  Known AppId;
  DateTime CurrentClientTimeUtc;
  Known CurrentClientTimeZone;
  std::optional<bool> OrganicAttribution;
  std::optional<std::int32_t> SequenceNumber;
  Known AppVersionAtInstall, AppVersionAtFirstInstall;
  std::optional<DateTime> InstallationClientTimeUtc, InstallationClientTimeFirstUtc;
  Known BuildHash;
  bool OnWifi = false;
  JsonText Payload;
  Known AttributionId, MediaSource, MobileAdvertiserId;
  JsonText Progress, ABTestMetadata, TechnicalHealth;
  DateTime SentEventTimeUtc;
  bool HasNetworkConnectivity = false;
  std::optional<DateTime> CurrentSessionStartClientTimeUtc;
  Known TreskToken, DataPlatformSdkVersion;

  EventDto() = default;
  EventDto(std::string eventName, JsonText payload, bool excludeMetadata);

  // Whoever asked for an event without metadata is told apart only by the app it came from.
  void SetClient(const IClientMetadata& client);
  void SetDevice(const IDeviceMetadata& device);
  void SetAttribution(const IAttributionMetadata& attribution);
  void SetInstallation(IInstallationMetadata& installation);  // and counts the event
  void SetTechnicalHealth(const varnholt::TechnicalHealth& health);

  void Tell(Fields& f);
};

}  // namespace varnholt
