#pragma once
#include <string>
#include <vector>

#include "packages/dataplatform/IDataPlatformSdk.h"

namespace varnholt {

// Keeps what each event tells, and how it came: at once, perhaps without metadata, or in its turn.
struct EventSdk final : IDataPlatformSdk {
  void PublishImmediately(const IDataPlatformPayload& payload, bool excludeMetadata) override {
    events.push_back((excludeMetadata ? "bare: " : "now: ") + payload.Json().Text);
  }
  void Publish(const IDataPlatformPayload& payload) override { events.push_back(payload.Json().Text); }
  void Publish(const std::string&, const JsonText& payload) override { events.push_back(payload.Text); }
  std::vector<std::string> events;
};

}  // namespace varnholt
