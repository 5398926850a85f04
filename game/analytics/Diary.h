#pragma once
#include <deque>
#include <string>
#include <utility>
#include <vector>

#include "base/container/Serves.h"
#include "packages/dataplatform/IDataPlatformSdk.h"

namespace varnholt {

// What was published stays here, as nobody sends it yet: the last events, each as its name and what it tells.
class Diary final : public IDataPlatformSdk {
 public:
  using Interfaces = Serves<IDataPlatformSdk, Diary>;
  static constexpr std::size_t kKept = 1000;

  void PublishImmediately(const IDataPlatformPayload& payload, bool) override { Publish(payload); }
  void Publish(const IDataPlatformPayload& payload) override {
    Publish(payload.GetEventName(), payload.Json());
  }
  void Publish(const std::string& eventName, const JsonText& payload) override {
    _events.push_back(eventName + " " + payload.Text);
    if (_events.size() > kKept) _events.pop_front();
  }

  std::vector<std::string> TakeNew() {  // since the last time
    const std::deque<std::string> events = std::exchange(_events, {});
    return {events.begin(), events.end()};
  }

 private:
  std::deque<std::string> _events;
};

}  // namespace varnholt
