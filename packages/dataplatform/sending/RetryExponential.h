#pragma once
#include <map>
#include <optional>
#include <string>

#include "base/errors/Exception.h"
#include "packages/dataplatform/DataPlatformConfig.h"

namespace varnholt {

// How long to wait before a batch is sent once more: longer each time.
class RetryExponential {
 public:
  explicit RetryExponential(const DataPlatformConfig& config);  // throws when a wait would be negative

  void IncrementRetryCount(const std::string& batchId) { ++_retryCounts[batchId]; }
  void ResetRetryCount(const std::string& batchId) { _retryCounts.erase(batchId); }
  // Nothing when it is not worth trying. `remainingTime` is what the last try had left.
  std::optional<TimeSpan> GetNextRetryInterval(const std::string& batchId, const Exception& lastException,
                                               TimeSpan remainingTime) const;

 private:
  const DataPlatformConfig& _config;
  double _retryFactor = 0;
  std::map<std::string, std::int32_t> _retryCounts;
};

}  // namespace varnholt
