#pragma once
#include <deque>

#include "base/app/IDispatcher.h"
#include "packages/dataplatform/DataPlatformConfig.h"
#include "packages/dataplatform/PlayerPrefsManager.h"
#include "packages/dataplatform/cache/EventCache.h"
#include "packages/dataplatform/metadata/IMetadataModel.h"
#include "packages/dataplatform/sending/IEventHubClient.h"
#include "packages/promises/Worker.h"

namespace varnholt {

// Takes events to the disk at once, and from there to the server: batch by batch, one at a time. The main
// thread only fills them in.
class DataPlatformEventQueue {
 public:
  struct Surroundings {
    IEventHubClient& Client;
    const DataPlatformConfig& Config;
    IMetadataModel& Metadata;
    PlayerPrefsManager& Preferences;
    const IDispatcher& Dispatcher;
    varnholt::Scheduler& Time;
    ILogger& Log;
  };
  // The cache is the worker's alone.
  DataPlatformEventQueue(std::shared_ptr<EventCache> cache, Worker& worker, IDisposer& life,
                         const Surroundings& around);

  void Enqueue(const std::string& eventName, const JsonText& payload, bool excludeMetadata);
  void TryFlush();  // unless events are being sent already

 private:
  void FlushSoon();
  void SendNext();
  void Send(const std::string& batchId, std::vector<EventDto> events);
  void GoOn();
  void CheckMetadata();
  template <class F>
  void Tell(const char* failure, F cacheWork);

  const std::shared_ptr<EventCache> _cache;
  Worker& _worker;
  IDisposer& _life;
  const Surroundings& _around;
  IReadOnlyReactiveProperty<bool> _canSend;
  bool _isSending = false, _isSettling = false;
  std::deque<std::string> _batches;  // still to be sent
  DateTime _lastSent;
};

}  // namespace varnholt
