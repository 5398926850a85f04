#pragma once
#include "base/records/Fields.h"

namespace varnholt {

// The law under which the player is asked; Default is the GDPR.
enum class ConsentVariant : std::int32_t { Default = 0, CCPA = 1, TCF = 2 };

struct ConsentSettings {
  // Nothing leaves this computer, so nobody needs to be asked, unless somebody wants to see the question.
  bool ShouldCollectConsent = false;
  ConsentVariant ActiveVariant = ConsentVariant::Default;
  float SecondsToAnswer = 0;  // until the platform knows whether it must ask; 0: one frame
  void Tell(Fields& f) {
    f("ShouldCollectConsent", ShouldCollectConsent);
    f("ActiveVariant", ActiveVariant);
    f("SecondsToAnswer", SecondsToAnswer);
  }
};

}  // namespace varnholt
