#pragma once
#include <string>

#include "base/records/Fields.h"

namespace varnholt {

// How events are kept and sent.
struct DataPlatformConfig {
  std::string IpGeolocationAccessKey;
  std::int32_t TimerToleranceSeconds = 5;
  std::int32_t MaximumRetryCount = 5;  // of one batch, before it waits for the next start
  std::int32_t MetadataCheckIntervalSeconds = 5;
  std::string EventCacheRelativeDirectory = "EventCache";
  std::int32_t EventCacheMaxBatchSize = 50;
  std::int32_t SendEventsIntervalSeconds = 30;
  std::string LegacyEventCacheFileName;  // of earlier versions, if there were any
  std::int64_t DefaultRetryMinimumBackoffSeconds = 1, DefaultRetryMaximumBackoffSeconds = 60;
  void Tell(Fields& f) {
    f("IpGeolocationAccessKey", IpGeolocationAccessKey);
    f("TimerToleranceSeconds", TimerToleranceSeconds);
    f("MaximumRetryCount", MaximumRetryCount);
    f("MetadataCheckIntervalSeconds", MetadataCheckIntervalSeconds);
    f("EventCacheRelativeDirectory", EventCacheRelativeDirectory);
    f("EventCacheMaxBatchSize", EventCacheMaxBatchSize);
    f("SendEventsIntervalSeconds", SendEventsIntervalSeconds);
    f("LegacyEventCacheFileName", LegacyEventCacheFileName);
    f("DefaultRetryMinimumBackoffSeconds", DefaultRetryMinimumBackoffSeconds);
    f("DefaultRetryMaximumBackoffSeconds", DefaultRetryMaximumBackoffSeconds);
  }
};

// Who tells where events go, for each kind of backend. Without an address the game's own server does.
struct DataPlatformEndpointConfig {
  std::string EndpointDebug, EndpointRelease;
  void Tell(Fields& f) {
    f("EndpointDebug", EndpointDebug);
    f("EndpointRelease", EndpointRelease);
  }
  const std::string& GetEndpointUrl(bool useProductionBackend) const {
    return useProductionBackend ? EndpointRelease : EndpointDebug;
  }
};

}  // namespace varnholt
