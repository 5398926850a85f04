#pragma once
#include <string>
#include <vector>

#include "base/reactive/ReactiveProperty.h"
#include "packages/dataplatform/payloads/PrivacyStateChangedPayload.h"
#include "packages/dataprivacy/DataPrivacyRegulation.h"

namespace varnholt {

// What the player lets others know. Whoever passes data on asks here first, with the id that
// DataPrivacyConfig gives that service, and again whenever OnPrivacyStateChanged speaks:
//
//   _privacy.OnPrivacyStateChanged().StartWith({}).Subscribe(life, [this] {
//     _sdk.SetCollection(_privacy.GetConsentStatus(_config.CrashReporting));
//   });
class IDataPrivacyService {
 public:
  virtual ~IDataPrivacyService() = default;
  virtual bool GetConsentStatus(const std::string& serviceId) const = 0;
  virtual std::vector<ServiceConsentStatusDto> GetFullConsentStatus() const = 0;
  virtual bool HasConsentLTPersonalizedContent() const = 0;  // may what is shown follow the player's tastes?
  // Whether the player has answered, or nobody had to ask: with each start anew. Until then nobody may hear
  // of this device.
  virtual const IReadOnlyReactiveProperty<bool>& IsStatusAvailable() const = 0;
  virtual const Observable<Unit>& OnPrivacyStateChanged() const = 0;

  virtual DataPrivacyRegulation Regulation() const = 0;  // of the last answer
  virtual bool DataSharingDisabledByRemote() const = 0;  // then nobody has consent
  virtual bool HasPlayerAgeStored() const = 0;
  virtual std::int32_t PlayerAge() const = 0;  // -1: unknown; 0: old enough, by their own word
  virtual bool IsAgeAboveThreshold(std::int32_t playerAge) const = 0;
};

}  // namespace varnholt
