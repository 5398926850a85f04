#include "packages/dataplatform/cache/EventCache.h"

#include <algorithm>
#include <charconv>
#include <fmt/format.h>

#include "base/random/NewId.h"

namespace varnholt {

void EventCache::FindBatches() {
  if (std::exchange(_found, true) || !exists(_folder)) return;
  for (const auto& file : std::filesystem::directory_iterator(_folder))
    if (file.path().extension() == EventBatchCacheFile::FileExtension)
      _batches.push_back({file.path().stem(), nullptr});
}

std::int32_t EventCache::NextNumber() const {
  std::int32_t number = 0;
  try {
    const std::string text = ReadFile(NumberFile());
    std::from_chars(text.data(), text.data() + text.size(), number);
  } catch (const std::exception&) {  // the preferences have one, too, and the game must start
  }
  return number;
}

void EventCache::Append(const EventDto& event) {
  FindBatches();
  for (int attempts = 2;;) {
    try {
      if (!_current || _current->file->IsFull() || _current->file->IsSendInProgress) {
        const std::string id = NewName();
        auto file = std::make_unique<EventBatchCacheFile>(_folder, id, _batchSize, _log);
        _current = &_batches.emplace_back(Batch{id, std::move(file)});
      }
      return _current->file->Append(event);
    } catch (...) {
      _current = nullptr;  // it may end with half a line
      if (--attempts > 0) continue;
      _log.Error(Exception::Current(), "Failed to complete appending event to cache: {0}", event.EventName);
      return;
    }
  }
}

std::vector<EventDto> EventCache::GetEvents() {
  FindBatches();
  std::vector<EventDto> all;
  for (Batch& batch : _batches)
    if (const EventBatchCacheFile* file = FileOf(batch))
      std::ranges::move(file->Events(), std::back_inserter(all));
  return all;
}

std::vector<std::string> EventCache::BatchIds() {
  FindBatches();
  std::vector<std::string> ids;
  for (const Batch& batch : _batches) ids.push_back(batch.id);
  return ids;
}

std::optional<std::vector<EventDto>> EventCache::ProcessBatch(const std::string& id) {
  Batch* batch = Find(id);
  EventBatchCacheFile* file = batch ? FileOf(*batch) : nullptr;
  if (!file || file->IsSendInProgress) return {};
  std::vector<EventDto> events = file->Events();
  if (events.empty()) {
    OnSuccess(id);
    return {};
  }
  file->IsSendInProgress = true;
  return events;
}

void EventCache::OnSuccess(const std::string& id) {
  Batch* batch = Find(id);
  if (!batch) return;
  batch->file->DeleteBatch();
  if (_current == batch) _current = nullptr;
  _batches.remove_if([batch](const Batch& other) { return &other == batch; });
}

void EventCache::OnError(const std::string& id) {
  if (Batch* batch = Find(id)) batch->file->CountFailedSend();
}

EventBatchCacheFile* EventCache::FileOf(Batch& batch) {
  if (batch.file || batch.isBroken) return batch.file.get();
  try {
    batch.file = std::make_unique<EventBatchCacheFile>(_folder, batch.id, _batchSize, _log);
  } catch (...) {
    batch.isBroken = true;
    _log.Error(Exception::Current(), "Could not initialize cache file");
  }
  return batch.file.get();
}

EventCache::Batch* EventCache::Find(const std::string& id) {
  FindBatches();
  const auto batch = std::ranges::find(_batches, id, &Batch::id);
  return batch == _batches.end() ? nullptr : &*batch;
}

// 20260103-090000-250_3f2b8c1e-…: the first of March, at nine and a quarter of a second.
std::string EventCache::NewName() {
  const DateTime now = DateTime::Now();
  const std::string iso = now.ToIso();
  const auto part = [&iso](std::size_t at, std::size_t size) { return iso.substr(at, size); };
  return fmt::format("{}{}{}-{}{}{}-{:03}_{}", part(0, 4), part(8, 2), part(5, 2), part(11, 2), part(14, 2),
                     part(17, 2), now.Ticks / TimeSpan::kPerMillisecond % 1000, NewId());
}

}  // namespace varnholt
