#include "packages/dataprivacy/DataPrivacyService.h"

#include <algorithm>

#include "packages/dataprivacy/PrivacyState.h"

namespace varnholt {

DataPrivacyService::DataPrivacyService(DataPrivacyStorage& storage,
                                       CachedDataPrivacyAnalyticsEventBus& analyticsEventBus,
                                       const DataPrivacyConfig& config)
    : _storage(storage),
      _analyticsEventBus(analyticsEventBus),
      _excludeMetadataForImmediateAnalyticsEvents(config.ExcludeMetadataForImmediateAnalyticsEvents),
      _consents(storage.Consents()) {
  _storage.SetDefaultConsentStatus(config.DefaultConsentStatus);
}

bool DataPrivacyService::GetConsentStatus(const std::string& serviceId) const {
  if (DataSharingDisabledByRemote()) return false;
  const auto known = std::ranges::find(_consents, serviceId, &ServiceConsentStatusDto::ServiceId);
  return known != _consents.end() ? known->HasConsent : DefaultConsentStatus();
}

void DataPrivacyService::SetConsentStatus(DataPrivacyRegulation regulation,
                                          std::vector<ServiceConsentStatusDto> consents,
                                          bool hasConsentLTPersonalizedContent) {
  _storage.SetRegulation(regulation);
  _storage.SetConsents(consents);
  _storage.SetHasConsentLTPersonalizedContent(hasConsentLTPersonalizedContent);
  _storage.Save();
  _consents = std::move(consents);
  _onPrivacyStateChanged.OnNext();
  _isStatusAvailable.Set(true);
  _analyticsEventBus.Publish(PrivacyState(*this));
}

void DataPrivacyService::SetPlayerAge(std::int32_t playerAge) {
  _storage.SetPlayerAge(playerAge);
  _storage.Save();
}

void DataPrivacyService::PublishAgeGateDisabledConfirmTriedEvent(std::int32_t ageAttempt,
                                                                 std::int32_t attemptCounter) {
  DataPrivacyAgeGateAttemptMilestonePayload attempt;
  attempt.DataPrivacyMilestone = "ConfirmAttempFailed";
  attempt.AgeAttempt = ageAttempt;
  attempt.AttemptCounter = attemptCounter;
  PublishNow(attempt);
}

}  // namespace varnholt
