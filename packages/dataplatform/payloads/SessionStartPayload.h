#pragma once
#include "packages/dataplatform/IDataPlatformPayload.h"

namespace varnholt {

struct SessionStartPayload {
  static auto GetEventName() { return DataPlatformEventName::SessionStart; }
  void Tell(Fields&) {}
};

}  // namespace varnholt
