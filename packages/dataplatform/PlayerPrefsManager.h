#pragma once
#include <optional>

#include "base/time/DateTime.h"
#include "engine/storage/PreferenceStore.h"

namespace varnholt {

// What the events remember of this installation, beside the savegame.
class PlayerPrefsManager {
 public:
  using Text = std::optional<std::string>;
  using Time = std::optional<DateTime>;
  explicit PlayerPrefsManager(PreferenceStore& preferences) : _preferences(preferences) {}

  Text AppBuildNumberAtInstall() const { return GetString(kAppBuildNumber); }
  void SetAppBuildNumberAtInstall(const std::string& number) { SetString(kAppBuildNumber, number); }
  Text CountryCode() const { return GetString(kCountryCode); }
  void SetCountryCode(const std::string& code) { SetString(kCountryCode, code); }
  Text CurrentCountryCode() const { return GetString(kCurrentCountryCode); }
  void SetCurrentCountryCode(const std::string& code) { SetString(kCurrentCountryCode, code); }
  bool IsCountryCodeLocal() const { return GetBool(kIsCountryCodeLocal, true); }
  void SetIsCountryCodeLocal(bool local) { SetBool(kIsCountryCodeLocal, local); }

  Time InstallationTime() const { return GetDateTime(kInstallationTime); }
  void SetInstallationTime(Time time) { SetDateTime(kInstallationTime, time); }
  Time LastCountryCodeUpdateTime() const { return GetDateTime(kLastCountryCodeUpdateTime); }
  void SetLastCountryCodeUpdateTime(Time time) { SetDateTime(kLastCountryCodeUpdateTime, time); }

  std::int32_t SequenceNumber() const { return _preferences.Int(AddPrefix(kSequenceNumber)); }
  void SetSequenceNumber(std::optional<std::int32_t> number);
  bool AttributionDataSent() const { return GetBool(kAttributionDataSent, false); }
  void SetAttributionDataSent(bool sent) { SetBool(kAttributionDataSent, sent); }

 private:
  static constexpr const char *kAppBuildNumber = "Installation.AppBuildNumber",
                              *kCountryCode = "Installation.CountryCode",
                              *kCurrentCountryCode = "Installation.CurrentCountryCode",
                              *kInstallationTime = "Installation.Time",
                              *kLastCountryCodeUpdateTime = "Installation.LastCountryCodeUpdateTime",
                              *kSequenceNumber = "Event.LastSequenceNumber";
  // These two have always stood there without the others' prefix.
  static constexpr const char *kIsCountryCodeLocal = "Installation.IsCountryCodeLocal",
                              *kAttributionDataSent = "AttributionData.Sent";

  static std::string AddPrefix(const char* key) { return std::string("DataPlatform.") + key; }
  Text GetString(const char* key) const;
  void SetString(const char* key, const std::string& value) { _preferences.Set(AddPrefix(key), value); }
  bool GetBool(const char* key, bool otherwise) const { return _preferences.Int(key, otherwise) > 0; }
  void SetBool(const char* key, bool value) { _preferences.Set(key, value ? 1 : 0); }
  Time GetDateTime(const char* key) const;
  void SetDateTime(const char* key, Time time);

  PreferenceStore& _preferences;
};

}  // namespace varnholt
