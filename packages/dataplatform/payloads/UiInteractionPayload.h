#pragma once
#include "packages/dataplatform/IDataPlatformPayload.h"
#include "packages/dataplatform/payloads/EventContext.h"

namespace varnholt {

// The player touched something in a panel.
struct UiInteractionPayload {
  std::string ParentElement, UserInteractionElement;
  EventContext Context;

  static auto GetEventName() { return DataPlatformEventName::UiInteraction; }
  void Tell(Fields& f) {
    f("ParentElement", ParentElement);
    f("UserInteractionElement", UserInteractionElement);
    f("Context", Context);
  }
};

}  // namespace varnholt
