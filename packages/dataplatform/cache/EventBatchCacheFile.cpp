#include "packages/dataplatform/cache/EventBatchCacheFile.h"

#include <algorithm>

#include "base/records/JsonRecord.h"
#include "engine/storage/Files.h"
#include "packages/dataplatform/cache/EventLines.h"

namespace varnholt {
namespace {

constexpr std::string_view kHeader = "EVTCACHE2 JSON\n";

}  // namespace

EventBatchCacheFile::EventBatchCacheFile(const std::filesystem::path& folder, const std::string& name,
                                         std::int32_t batchSize, ILogger& log)
    : _name(name),
      _file(folder / (name + FileExtension)),
      _metaFile(folder / (name + MetaFileExtension)),
      _batchSize(batchSize),
      _log(log) {
  if (exists(_file)) {
    Open();
  } else {
    Begin();
  }
}

void EventBatchCacheFile::Begin() {
  create_directories(_file.parent_path());
  try {
    AppendFile(_file, kHeader);
  } catch (...) {
    std::error_code unable;
    remove(_file, unable);  // each attempt on a full disk would leave an empty one
    throw;
  }
  _isSettled = false;
}

void EventBatchCacheFile::Open() {
  const std::string text = ReadFile(_file);
  if (!text.starts_with(kHeader)) {
    _log.Critical("Event cache header invalid");
    throw EventBatchCacheFileInitializationException(_file.string() + " is no batch of events");
  }
  try {
    _counts = FromJson<EventBatchCacheMetaFileDto>(ReadFile(_metaFile));
  } catch (const std::exception&) {
    // The game may have been killed before it wrote the counts. Nothing is lost: the events are in _file.
  }
  _counts.AmountOfEntries = static_cast<std::int32_t>(std::ranges::count(text, '\n') - 1);
}

void EventBatchCacheFile::Append(const EventDto& event) {
  AppendFile(_file, ToJson(event) + '\n');
  ++_counts.AmountOfEntries;
  _isSettled = false;
}

void EventBatchCacheFile::Settle() {
  if (_isSettled) return;
  SyncFile(_file);
  WriteCounts();
}

std::vector<EventDto> EventBatchCacheFile::Events() const {
  return EventsFromLines(std::string_view(ReadFile(_file)).substr(kHeader.size()), _log);
}

void EventBatchCacheFile::CountFailedSend() {
  ++_counts.AmountOfSentRetries;
  WriteCounts();
}

void EventBatchCacheFile::DeleteBatch() {
  remove(_metaFile);  // first: without its events nobody would ever find it
  remove(_file);
}

void EventBatchCacheFile::WriteCounts() {
  WriteFile(_metaFile, ToJson(_counts));
  _isSettled = true;
}

}  // namespace varnholt
