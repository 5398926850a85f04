#include "packages/dataplatform/sending/DataPlatformEventQueue.h"

#include <algorithm>

#include "base/reactive/CombineLatest.h"

namespace varnholt {
namespace {

constexpr std::int64_t kMinimumMillisecondsBetweenEventSending = 250;

}  // namespace

DataPlatformEventQueue::DataPlatformEventQueue(std::shared_ptr<EventCache> cache, Worker& worker,
                                               IDisposer& life, const Surroundings& around)
    : _cache(std::move(cache)),
      _worker(worker),
      _life(life),
      _around(around),
      _canSend(ToProperty(CombineUsingAnd(around.Client.Available(), around.Metadata.Complete()), life)) {
  const std::int64_t interval = around.Config.SendEventsIntervalSeconds * std::int64_t{1000};
  around.Time.Every(life, interval, interval, [this] { TryFlush(); });
  around.Dispatcher.OnApplicationPauseEnter().Subscribe(life, [this] { TryFlush(); });
  _canSend.IfTrue().Subscribe(life, [this] { TryFlush(); });
  CheckMetadata();
}

// Looks again and again until everything is known for the first time.
void DataPlatformEventQueue::CheckMetadata() {
  _around.Time.After(_life, _around.Config.MetadataCheckIntervalSeconds * std::int64_t{1000}, [this] {
    if (_around.Metadata.Complete().Value()) return;
    _around.Metadata.CheckComplete();
    CheckMetadata();
  });
}

void DataPlatformEventQueue::Enqueue(const std::string& eventName, const JsonText& payload,
                                     bool excludeMetadata) {
  EventDto event(eventName, payload, excludeMetadata);
  _around.Metadata.Populate(event);
  _around.Metadata.UpdateEssential(event);
  _around.Metadata.CheckComplete();
  Tell("Events could not be kept", [event = std::move(event)](EventCache& cache) { cache.Append(event); });
  if (!std::exchange(_isSettling, true))
    _around.Time.After(_life, 1000, [this] {
      _isSettling = false;
      Tell("Events could not be settled", [](EventCache& cache) { cache.Settle(); });
    });
  if (eventName == "SessionStart") FlushSoon();
}

// Whoever only looks in is gone before events are sent the next time, and may never come again.
void DataPlatformEventQueue::FlushSoon() {
  _around.Time.After(_life, 1000, [this] { _isSending ? FlushSoon() : TryFlush(); });
}

template <class F>
void DataPlatformEventQueue::Tell(const char* failure, F cacheWork) {
  _worker.Run([cache = _cache, cacheWork = std::move(cacheWork)] { cacheWork(*cache); })
      .Handle(_life, [this, failure](const Exception& error) { _around.Log.Critical(error, failure); });
}

void DataPlatformEventQueue::TryFlush() {
  if (_isSending || !_canSend.Value()) return;
  _isSending = true;
  _worker.Run([cache = _cache] { return cache->BatchIds(); })
      .Then(
          _life,
          [this](const std::vector<std::string>& batches) {
            _batches.assign(batches.begin(), batches.end());
            SendNext();
          },
          [this](const Exception& error) {
            _around.Log.Error(error, "Failed to enumerate event batches for processing");
            _isSending = false;
          });
}

void DataPlatformEventQueue::SendNext() {
  if (_batches.empty()) {
    _isSending = false;
    return;
  }
  const std::string id = _batches.front();
  _batches.pop_front();
  _worker.Run([cache = _cache, id] { return cache->ProcessBatch(id); })
      .Then(
          _life,
          [this, id](const std::optional<std::vector<EventDto>>& events) {
            events ? Send(id, *events) : SendNext();
          },
          [this](const Exception& error) {
            _around.Log.Error(error, "Error while processing batch file");
            SendNext();
          });
}

void DataPlatformEventQueue::Send(const std::string& batchId, std::vector<EventDto> events) {
  const bool attributed =
      std::ranges::any_of(events, [](const EventDto& event) { return event.EventName == "Attribution"; });
  _lastSent = _around.Time.UtcNow();
  const auto batch = [&metadata = _around.Metadata, events = std::move(events)] {
    std::vector<EventDto> told = events;
    for (EventDto& event : told) {
      metadata.Withhold(event);
      metadata.UpdateEssential(event);
    }
    return told;
  };
  _around.Client.SendMessages(batchId, batch)
      .Then(
          _life,
          [this, batchId, attributed] {
            Tell("Event batch processing success could not be handled",
                 [batchId](EventCache& cache) { cache.OnSuccess(batchId); });
            if (attributed) _around.Preferences.SetAttributionDataSent(true);
            GoOn();
          },
          [this, batchId] {
            Tell("Event batch processing error could not be handled",
                 [batchId](EventCache& cache) { cache.OnError(batchId); });
            GoOn();
          });
}

// Many that have waited go out one after the other, not all at once.
void DataPlatformEventQueue::GoOn() {
  const std::int64_t passed = (_around.Time.UtcNow() - _lastSent).Ticks / TimeSpan::kPerMillisecond;
  _around.Time.After(_life,
                     std::clamp<std::int64_t>(kMinimumMillisecondsBetweenEventSending - passed, 0,
                                              kMinimumMillisecondsBetweenEventSending),
                     [this] { SendNext(); });
}

}  // namespace varnholt
