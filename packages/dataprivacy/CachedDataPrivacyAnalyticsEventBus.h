#pragma once
#include <deque>
#include <functional>

#include "packages/dataplatform/IDataPlatformSdk.h"
#include "packages/dataprivacy/DataPrivacyConfig.h"

namespace varnholt {

// Reports how the player answers the questions about data. Nobody is told before the player is past the age
// gate: until then the reports wait here, and those of whoever is turned away are never sent.
class CachedDataPrivacyAnalyticsEventBus final {
 public:
  CachedDataPrivacyAnalyticsEventBus(IDataPlatformSdk& dataPlatform, const DataPrivacyConfig& config)
      : _dataPlatform(dataPlatform), _cacheEventsOnly(config.CacheAnalyticsEventsOnly) {}

  bool CacheEventsOnly() const { return _cacheEventsOnly; }
  void SetCacheEventsOnly(bool value) {
    _cacheEventsOnly = value;
    while (!_cacheEventsOnly && !_events.empty()) {
      const std::function<void()> publish = std::move(_events.front());
      _events.pop_front();
      publish();
    }
  }
  void Publish(const IDataPlatformPayload& payload) {
    Take([this, payload] { _dataPlatform.Publish(payload); });
  }
  void PublishWithoutCache(const IDataPlatformPayload& payload, bool excludeMetadata) {
    Take([this, payload, excludeMetadata] { _dataPlatform.PublishImmediately(payload, excludeMetadata); });
  }

 private:
  void Take(std::function<void()> publish) {
    if (!_cacheEventsOnly) return publish();
    _events.push_back(std::move(publish));
  }

  IDataPlatformSdk& _dataPlatform;
  std::deque<std::function<void()>> _events;
  bool _cacheEventsOnly;
};

}  // namespace varnholt
