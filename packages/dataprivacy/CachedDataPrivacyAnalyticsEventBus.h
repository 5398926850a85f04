#pragma once
#include <deque>

#include "packages/dataplatform/IDataPlatformSdk.h"
#include "packages/dataprivacy/DataPrivacyConfig.h"

namespace varnholt {

// The player is asked before there is an account: what was answered waits here until the events can say who
// it was.
class CachedDataPrivacyAnalyticsEventBus final {
 public:
  CachedDataPrivacyAnalyticsEventBus(IDataPlatformSdk& dataPlatform, const DataPrivacyConfig& config)
      : _dataPlatform(dataPlatform), _cacheEventsOnly(config.CacheAnalyticsEventsOnly) {}

  bool CacheEventsOnly() const { return _cacheEventsOnly; }
  void SetCacheEventsOnly(bool value) {
    _cacheEventsOnly = value;
    while (!_cacheEventsOnly && !_events.empty()) {
      const IDataPlatformPayload payload = std::move(_events.front());
      _events.pop_front();
      _dataPlatform.Publish(payload);
    }
  }
  void Publish(const IDataPlatformPayload& payload) {
    if (_cacheEventsOnly) {
      _events.push_back(payload);
    } else {
      _dataPlatform.Publish(payload);
    }
  }
  void PublishWithoutCache(const IDataPlatformPayload& payload, bool excludeMetadata) {
    _dataPlatform.PublishImmediately(payload, excludeMetadata);
  }

 private:
  IDataPlatformSdk& _dataPlatform;
  std::deque<IDataPlatformPayload> _events;
  bool _cacheEventsOnly;
};

}  // namespace varnholt
