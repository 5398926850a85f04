#pragma once
#include <vector>

#include "base/logging/ILogger.h"
#include "engine/storage/PreferenceStore.h"
#include "packages/dataplatform/payloads/PrivacyStateChangedPayload.h"
#include "packages/dataprivacy/DataPrivacyRegulation.h"

namespace varnholt {

struct DataPrivacyKeys {
  static constexpr const char *KeyRoot = "ZudireZavod.DataPrivacy.",
                              *DefaultConsentStatus = "ZudireZavod.DataPrivacy.DefaultConsentStatus",
                              *Regulation = "ZudireZavod.DataPrivacy.Regulation",
                              *Consents = "ZudireZavod.DataPrivacy.Consents",
                              *DataSharingDisabledByRemote =
                                  "ZudireZavod.DataPrivacy.DataSharingDisabledByRemote",
                              *HasConsentLTPersonalizedContent =
                                  "ZudireZavod.DataPrivacy.HasConsentLTPersonalizedContent",
                              *PlayerAge = "ZudireZavod.DataPrivacy.PlayerAge";
  static constexpr const char* All[] = {DefaultConsentStatus,
                                        Regulation,
                                        Consents,
                                        DataSharingDisabledByRemote,
                                        HasConsentLTPersonalizedContent,
                                        PlayerAge};
};

// What the player answered. The device keeps it, so that a new savegame doesn't change it.
class DataPrivacyStorage final {
 public:
  using ConsentList = std::vector<ServiceConsentStatusDto>;
  // Consents that can't be read are forgotten, as if the player had never been asked.
  DataPrivacyStorage(PreferenceStore& preferences, ILogger& log);

  bool HasConsentStatusStored() const { return _preferences.Has(DataPrivacyKeys::Consents); }
  ConsentList Consents() const;
  void SetConsents(const ConsentList& consents);
  bool HasPlayerAgeStored() const { return PlayerAge() >= 0; }
  std::int32_t PlayerAge() const { return _preferences.Int(DataPrivacyKeys::PlayerAge, -1); }
  void SetPlayerAge(std::int32_t age) { _preferences.Set(DataPrivacyKeys::PlayerAge, age); }

  DataPrivacyRegulation Regulation() const {
    return static_cast<DataPrivacyRegulation>(_preferences.Int(DataPrivacyKeys::Regulation));
  }
  void SetRegulation(DataPrivacyRegulation regulation) {
    _preferences.Set(DataPrivacyKeys::Regulation, static_cast<std::int32_t>(regulation));
  }
  bool DefaultConsentStatus() const { return Flag(DataPrivacyKeys::DefaultConsentStatus, true); }
  void SetDefaultConsentStatus(bool status) { SetFlag(DataPrivacyKeys::DefaultConsentStatus, status); }
  bool DataSharingDisabledByRemote() const {
    return Flag(DataPrivacyKeys::DataSharingDisabledByRemote, false);
  }
  void SetDataSharingDisabledByRemote(bool disabled) {
    SetFlag(DataPrivacyKeys::DataSharingDisabledByRemote, disabled);
  }
  bool HasConsentLTPersonalizedContent() const {
    return Flag(DataPrivacyKeys::HasConsentLTPersonalizedContent, false);
  }
  void SetHasConsentLTPersonalizedContent(bool consent) {
    SetFlag(DataPrivacyKeys::HasConsentLTPersonalizedContent, consent);
  }
  // An answer must outlive a crash: whoever has said no must not be asked again, or taken for a yes.
  void Save() { _preferences.Flush(); }

 private:
  bool Flag(const char* key, bool otherwise) const { return _preferences.Int(key, otherwise) > 0; }
  void SetFlag(const char* key, bool value) { _preferences.Set(key, value ? 1 : 0); }

  PreferenceStore& _preferences;
};

}  // namespace varnholt
