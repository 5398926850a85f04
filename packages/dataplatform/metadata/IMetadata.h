/*
 * Declares the questions that can be asked about the game, phone, installation and session, split
 * by subject so that each can have its own provider. MetadataModel takes the client, device,
 * attribution, installation and connectivity answers at construction, while progress, A/B test and
 * session providers may be added later through AddOrReplaceProvider. Only the installation and
 * session interfaces have setters; the rest are read-only.
 */
#pragma once
#include <cstdint>
#include <optional>
#include <string>

#include "base/reactive/ReactiveProperty.h"
#include "base/records/Fields.h"

namespace varnholt {

// What stands beside every event: who can tell something of the player's game and phone implements one of
// these. What isn't known is missing.
using Known = std::optional<std::string>;

class IMetadata {
 public:
  // Also makes the type polymorphic, which the dynamic_cast in MetadataModel::AddOrReplaceProvider
  // depends on.
  virtual ~IMetadata() = default;
};

// GameBackendId and AppBuildNumber are essential: while either is missing or empty, MetadataModel
// reports itself incomplete unless incomplete metadata is allowed.
class IClientMetadata : public IMetadata {
 public:
  virtual Known GameBackendId() const = 0;
  virtual Known NubeloId() const = 0;
  virtual Known SavegameId() const = 0;
  virtual Known GooglePlayId() const = 0;
  virtual Known AppleGameCenterId() const = 0;
  virtual Known SocialSdkId() const = 0;
  virtual Known AppId() const = 0;
  virtual Known AppBuildNumber() const = 0;
  virtual Known BuildHash() const = 0;
  // Once this is empty, MetadataModel::Withhold blanks the id in events filled in earlier, except
  // those that exclude metadata.
  virtual Known MobileAdvertiserId() const = 0;
  virtual Known TreskToken() const = 0;
  virtual Known DataPlatformVersion() const = 0;
  virtual Known BillingCountry() const = 0;
};

class IDeviceMetadata : public IMetadata {
 public:
  virtual Known DeviceId() const = 0;
  virtual Known DeviceLanguage() const = 0;
  virtual Known GameLanguage() const = 0;
  virtual Known BundleIdentifier() const = 0;
  virtual Known OperatingSystem() const = 0;
  virtual Known OperatingSystemVersion() const = 0;
  virtual Known DeviceModel() const = 0;
  virtual Known Resolution() const = 0;
  // Has no missing state, unlike most answers around it; the same goes for CurrentTimeUtc and
  // OnWifi.
  virtual std::int64_t RamSizeMb() const = 0;
  virtual DateTime CurrentTimeUtc() const = 0;
  virtual Known CurrentTimeZone() const = 0;
  virtual bool OnWifi() const = 0;
};

// How the player came to the game.
class IAttributionMetadata : public IMetadata {
 public:
  virtual std::optional<bool> Organic() const = 0;  // by themselves, not by an advertisement
  virtual Known MediaSource() const = 0;
  virtual Known Id() const = 0;
};

class IInstallationMetadata : public IMetadata {
 public:
  virtual std::optional<std::int32_t> CurrentSequenceNumber() const = 0;  // of the next event
  virtual void SetCurrentSequenceNumber(std::optional<std::int32_t> number) = 0;
  virtual Known CountryCode() const = 0;  // where the game was installed
  virtual void SetCountryCode(const std::string& code) = 0;
  virtual Known CurrentCountryCode() const = 0;
  virtual void SetCurrentCountryCode(const std::string& code) = 0;
  // True makes the code provisional: MetadataModel clears it and asks the geo client once that is
  // allowed.
  virtual bool IsCountryCodeLocal() const = 0;  // guessed from the phone's settings
  virtual void SetIsCountryCodeLocal(bool local) = 0;
  virtual std::optional<DateTime> LastCountryCodeUpdateTime() const = 0;
  virtual void SetLastCountryCodeUpdateTime(std::optional<DateTime> time) = 0;
  virtual std::optional<DateTime> InstallTime() const = 0;
  virtual void SetInstallTime(std::optional<DateTime> time) = 0;
  virtual std::optional<DateTime> FirstInstallTime() const = 0;
  virtual Known VersionAtInstall() const = 0;
  virtual void SetVersionAtInstall(const std::string& version) = 0;
  virtual Known VersionAtFirstInstall() const = 0;
};

class ISessionMetadata : public IMetadata {
 public:
  virtual std::optional<DateTime> CurrentSessionStartClientTimeUtc() const = 0;
  virtual void SetCurrentSessionTimeUtcToNow() = 0;
};

class IProgressMetadataService : public IMetadata {
 public:
  virtual JsonText GetProgressMetadata() const = 0;
};

class IAbTestMetadataService : public IMetadata {
 public:
  virtual JsonText CurrentAbTestMetadata() const = 0;
};

class IConnectivityMetaData : public IMetadata {
 public:
  // A reference to a live property, which the implementer must keep alive; Populate reads just its
  // present value.
  virtual const IReadOnlyReactiveProperty<bool>& IsAvailable() const = 0;
};

}  // namespace varnholt
