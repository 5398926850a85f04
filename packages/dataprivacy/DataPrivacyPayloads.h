#pragma once
#include "packages/dataplatform/IDataPlatformPayload.h"

namespace varnholt {

// How far the player has come with a question about data.
struct DataPrivacyMilestonePayload {
  std::string DataPrivacyMilestone;
  static std::string GetEventName() { return "DataPrivacyMilestone"; }
  void Tell(Fields& f) { f("DataPrivacyMilestone", DataPrivacyMilestone); }
};

// Somebody too young tried to pass the age gate.
struct DataPrivacyAgeGateAttemptMilestonePayload : DataPrivacyMilestonePayload {
  std::int32_t AgeAttempt = 0, AttemptCounter = 0;
  void Tell(Fields& f) {
    DataPrivacyMilestonePayload::Tell(f);
    f("AgeAttempt", AgeAttempt);
    f("AttemptCounter", AttemptCounter);
  }
};

}  // namespace varnholt
