#pragma once
#include <string>
#include <vector>

#include "game/reports/analytics/IAnalyticsBus.h"

namespace varnholt {

// What a feature reported, each event as its name and what it tells.
struct Reports final : IAnalyticsBus {
  void Publish(const IDataPlatformPayload& payload) override {
    events.push_back(payload.GetEventName() + " " + payload.Json().Text);
  }
  std::vector<std::string> events;
};

}  // namespace varnholt
