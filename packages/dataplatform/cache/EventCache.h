#pragma once
#include <deque>
#include <list>
#include <memory>
#include <optional>

#include "engine/storage/Files.h"
#include "packages/dataplatform/cache/EventBatchCacheFile.h"

namespace varnholt {

// All events that were not sent yet, on the disk. Each is there before the next one is taken, so a game that
// is killed loses none. Where the disk has no room, some wait in memory. Everything here is work for a
// worker.
class EventCache {
 public:
  static constexpr std::size_t kMostInMemory = 1000;

  EventCache(std::filesystem::path folder, std::int32_t batchSize, ILogger& log)
      : _folder(std::move(folder)), _batchSize(batchSize), _log(log) {}

  // Preferences are written when the game is left. What number comes next must also be known to a game that
  // was killed, or two events would have the same. 0: unknown.
  std::int32_t NextNumber() const;

  // Append is quick, as the next event may be waiting already. Soon after the last one Settle must be called:
  // only then do they also survive a power cut. It answers whether all are on the disk.
  void Append(const EventDto& event);
  bool Settle();
  std::vector<EventDto> GetEvents();

  // What there is to send now: first what was found at the start. Later events begin a new batch.
  std::vector<std::string> BatchIds();
  // Nothing when it is on its way already, or failed before: then it waits for the next start.
  std::optional<std::vector<EventDto>> ProcessBatch(const std::string& id);
  void OnSuccess(const std::string& id);
  void OnError(const std::string& id);

 private:
  struct Batch {
    std::string id;
    std::unique_ptr<EventBatchCacheFile> file;  // opened when it is needed
    bool isBroken = false;                      // it stays on the disk, for whoever may mend it
  };
  void FindBatches();
  void WriteDown();
  bool Write(const EventDto& event);
  EventBatchCacheFile* FileOf(Batch& batch);
  Batch* Find(const std::string& id);
  static std::string NewName();
  std::filesystem::path NumberFile() const { return _folder.string() + ".number"; }

  const std::filesystem::path _folder;
  const std::int32_t _batchSize;
  ILogger& _log;
  std::list<Batch> _batches;  // in the order found or begun
  Batch* _current = nullptr;  // takes new events
  std::int32_t _nextNumber = 0;
  std::deque<EventDto> _inMemory;
  std::size_t _sentFromMemory = 0;  // so many of them are on their way
  bool _found = false;
};

}  // namespace varnholt
