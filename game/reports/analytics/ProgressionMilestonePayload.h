#pragma once
#include <map>
#include <string>

#include "packages/dataplatform/IDataPlatformPayload.h"

namespace varnholt {

// A step forward, such as a new dock or a finished mission.
struct ProgressionMilestonePayload {
  std::string ProgressionMilestone;
  std::map<std::string, std::string> Context;

  static auto GetEventName() { return DataPlatformEventName::ProgressionMilestone; }
  void Tell(Fields& f) {
    f("ProgressionMilestone", ProgressionMilestone);
    f("Context", Context);
  }
};

}  // namespace varnholt
