#pragma once
#include <optional>
#include <string>
#include <vector>

#include "packages/dataplatform/IDataPlatformPayload.h"

namespace varnholt {

// Whether the player lets one service know about them.
struct ServiceConsentStatusDto {
  std::string ServiceId;
  bool HasConsent = false;
  void Tell(Fields& f) {
    f("ServiceId", ServiceId);
    f("HasConsent", HasConsent);
  }
};

struct PrivacyStateChangedContextDto {
  std::int32_t PanelShownAmount = 0;
  std::optional<std::string> Reason;
  void Tell(Fields& f) {
    f("PanelShownAmount", PanelShownAmount);
    f("Reason", Reason);
  }
};

// What the player allows, under the law that holds for them.
struct PrivacyStateChangedPayload {
  std::string Regulation;
  bool IsDataUsageDisabled = false;
  std::vector<ServiceConsentStatusDto> ConsentStatuses;
  bool PlayerAgeAboveThreshold = false;
  std::optional<std::int32_t> PlayerAge;
  // After the phone has asked whether the game may follow the player.
  std::optional<std::string> State;
  std::optional<PrivacyStateChangedContextDto> Context;

  static auto GetEventName() { return DataPlatformEventName::PrivacyStateChanged; }
  void Tell(Fields& f) {
    f("Regulation", Regulation);
    f("State", State);
    f("ConsentStatuses", ConsentStatuses);
    f("IsDataUsageDisabled", IsDataUsageDisabled);
    f("PlayerAgeAboveThreshold", PlayerAgeAboveThreshold);
    f("PlayerAge", PlayerAge);
    f("Context", Context);
  }
};

}  // namespace varnholt
