#pragma once
#include "packages/dataprivacy/IDataPrivacyService.h"

namespace varnholt {

// All that the player allows now, as a report tells it.
inline PrivacyStateChangedPayload PrivacyState(const IDataPrivacyService& privacy) {
  const std::int32_t age = privacy.PlayerAge();
  const bool isOldEnough = privacy.HasPlayerAgeStored() && (age == 0 || privacy.IsAgeAboveThreshold(age));
  return {.Regulation = EnumHelper<DataPrivacyRegulation>::NameOf(privacy.Regulation()),
          .IsDataUsageDisabled = privacy.DataSharingDisabledByRemote(),
          .ConsentStatuses = privacy.GetFullConsentStatus(),
          .PlayerAgeAboveThreshold = isOldEnough,
          .PlayerAge = age,
          .State = {},
          .Context = {}};
}

}  // namespace varnholt
