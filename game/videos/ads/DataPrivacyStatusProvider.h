#pragma once
#include "packages/dataprivacy/DataPrivacyConfig.h"
#include "packages/dataprivacy/IDataPrivacyService.h"

namespace varnholt {

// What the player lets advertisers know.
class DataPrivacyStatusProvider {
 public:
  DataPrivacyStatusProvider(const IDataPrivacyService& privacy, const DataPrivacyConfig& config)
      : _privacy(privacy), _config(config) {}

  const IReadOnlyReactiveProperty<bool>& IsStatusAvailable() const { return _privacy.IsStatusAvailable(); }
  bool IsUserAgeRestricted() const { return false; }  // who is too young never gets this far
  bool PersonalizedDataAllowed() const { return _privacy.GetConsentStatus(_config.AdMediation); }
  bool DataSellingAllowed() const { return PersonalizedDataAllowed(); }
  bool IsAnyDataRestricted() const {  // that law restricts selling alone
    return !PersonalizedDataAllowed() && _privacy.Regulation() != DataPrivacyRegulation::CCPA;
  }
  bool DataSharingDisabledByRemote() const { return _privacy.DataSharingDisabledByRemote(); }
  const Observable<Unit>& OnPrivacyStateChanged() const { return _privacy.OnPrivacyStateChanged(); }

 private:
  const IDataPrivacyService& _privacy;
  const DataPrivacyConfig& _config;
};

}  // namespace varnholt
