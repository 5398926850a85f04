#pragma once
#include "packages/dataplatform/IDataPlatformSdk.h"
#include "packages/dataplatform/sending/DataPlatformEventQueue.h"

namespace varnholt {

// What the game reports lies on the disk at once, and goes to the server as soon as it can be reached: each
// event once, also when the game is killed on the way.
class DataPlatformSdk final : public IDataPlatformSdk {
 public:
  using Surroundings = DataPlatformEventQueue::Surroundings;
  DataPlatformSdk(const std::filesystem::path& persistentData, IDisposer& life, const Surroundings& around);

  void PublishImmediately(const IDataPlatformPayload& payload, bool excludeMetadata) override {
    _queue.Enqueue(payload.GetEventName(), payload.Json(), excludeMetadata);
    _queue.TryFlush();
  }
  void Publish(const IDataPlatformPayload& payload) override {
    Publish(payload.GetEventName(), payload.Json());
  }
  void Publish(const std::string& eventName, const JsonText& payload) override {
    _queue.Enqueue(eventName, payload, false);
  }

 private:
  const std::shared_ptr<EventCache> _cache;
  Worker _worker;  // its own: an event that waits for the savegame is lost when the game is killed
  DataPlatformEventQueue _queue;
};

}  // namespace varnholt
