#pragma once
#include "packages/dataplatform/payloads/EventContext.h"

namespace varnholt {

// The player did something with a service where others are, too.
struct SocialInteractionEventPayload {
  std::string InteractionType;
  EventContext Context;
  static std::string GetEventName() { return "SocialInteraction"; }
  void Tell(Fields& f) {
    f("InteractionType", InteractionType);
    f("Context", Context);
  }
};

}  // namespace varnholt
