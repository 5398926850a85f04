#pragma once
#include "base/records/Fields.h"

namespace varnholt {

// Under whose law the player is asked; GDPR's is the one that holds without a name.
enum class ConsentVariant : std::int32_t { Default = 0, CCPA = 1, TCF = 2 };

struct ConsentSettings {
  // Nothing leaves this computer, so nobody needs to be asked, unless somebody wants to see the question.
  bool ShouldCollectConsent = false;
  ConsentVariant ActiveVariant = ConsentVariant::Default;
  float SecondsToAnswer = 0;  // whether there is a question; 0: one frame
  void Tell(Fields& f) {
    f("ShouldCollectConsent", ShouldCollectConsent);
    f("ActiveVariant", ActiveVariant);
    f("SecondsToAnswer", SecondsToAnswer);
  }
};

}  // namespace varnholt
