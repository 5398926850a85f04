#pragma once
#include <filesystem>
#include <stdexcept>
#include <string>
#include <vector>

#include "base/logging/ILogger.h"
#include "packages/dataplatform/events/EventDto.h"

namespace varnholt {

class EventBatchCacheFileInitializationException : public std::runtime_error {
 public:
  using std::runtime_error::runtime_error;
};

// Events that are sent together, as they wait on the disk: one a line behind a header. A small file beside it
// counts them, and how often they could not be sent.
class EventBatchCacheFile {
 public:
  static constexpr const char *FileExtension = ".evtcache2", *MetaFileExtension = ".evtcache2meta";

  // Begins a batch, or goes on with the one of that name. Throws when that file holds no batch.
  EventBatchCacheFile(const std::filesystem::path& folder, const std::string& name, std::int32_t batchSize,
                      ILogger& log);

  const std::string& Name() const { return _name; }
  bool IsSendInProgress = false;  // from then on it takes no more
  bool IsFull() const { return _counts.AmountOfEntries >= _batchSize; }
  std::int32_t AmountOfEntries() const { return _counts.AmountOfEntries; }
  std::int32_t AmountOfSentRetries() const { return _counts.AmountOfSentRetries; }

  void Append(const EventDto& event);    // throws when the disk is full, and nothing is changed
  void Settle();                         // from then on it also survives a power cut
  std::vector<EventDto> Events() const;  // without those that can't be read any more
  void CountFailedSend();
  void DeleteBatch();

 private:
  struct EventBatchCacheMetaFileDto {
    std::int32_t AmountOfEntries = 0, AmountOfSentRetries = 0;
    void Tell(Fields& f) {
      f("AmountOfEntries", AmountOfEntries);
      f("AmountOfSentRetries", AmountOfSentRetries);
    }
  };
  void Begin();
  void Open();
  void WriteCounts();

  const std::string _name;
  const std::filesystem::path _file, _metaFile;
  const std::int32_t _batchSize;
  ILogger& _log;
  EventBatchCacheMetaFileDto _counts;
  bool _isSettled = true;
};

}  // namespace varnholt
