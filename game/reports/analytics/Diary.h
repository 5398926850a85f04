#pragma once
#include <deque>
#include <string>
#include <utility>
#include <vector>

#include "base/container/Serves.h"
#include "packages/dataplatform/DataPlatformSdk.h"

namespace varnholt {

// Listens to what is published on its way to the server, and keeps the last events: each as its name and what
// it tells. Where nobody sends any, as in the pace players' games, they stay here.
class Diary final : public IDataPlatformSdk {
 public:
  using Interfaces = Serves<IDataPlatformSdk, Diary>;
  static constexpr std::size_t kKept = 1000;
  explicit Diary(DataPlatformSdk* sdk) : _sdk(sdk) {}

  void PublishImmediately(const IDataPlatformPayload& payload, bool excludeMetadata) override {
    Note(payload.GetEventName(), payload.Json());
    if (_sdk) _sdk->PublishImmediately(payload, excludeMetadata);
  }
  void Publish(const IDataPlatformPayload& payload) override {
    Publish(payload.GetEventName(), payload.Json());
  }
  void Publish(const std::string& eventName, const JsonText& payload) override {
    Note(eventName, payload);
    if (_sdk) _sdk->Publish(eventName, payload);
  }

  std::vector<std::string> TakeNew() {  // since the last time
    const std::deque<std::string> events = std::exchange(_events, {});
    return {events.begin(), events.end()};
  }

 private:
  void Note(const std::string& eventName, const JsonText& payload) {
    _events.push_back(eventName + " " + payload.Text);
    if (_events.size() > kKept) _events.pop_front();
  }

  DataPlatformSdk* const _sdk;
  std::deque<std::string> _events;
};

}  // namespace varnholt
