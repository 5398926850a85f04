#include "packages/dataplatform/sending/RetryExponential.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

#include "packages/dataplatform/sending/EventHubsException.h"

namespace varnholt {

RetryExponential::RetryExponential(const DataPlatformConfig& config) : _config(config) {
  const auto check = [](std::int64_t seconds, const char* name) {
    if (seconds < 0) throw std::out_of_range(std::string(name) + ": Timeout must be positive");
  };
  check(config.DefaultRetryMinimumBackoffSeconds, "hubConfig.DefaultRetryMinBackoff");
  check(config.DefaultRetryMaximumBackoffSeconds, "hubConfig.DefaultRetryMaxBackoff");
  const auto span = static_cast<double>(config.DefaultRetryMaximumBackoffSeconds -
                                        config.DefaultRetryMinimumBackoffSeconds);
  if (span > 0 && config.MaximumRetryCount > 1)
    _retryFactor = std::log(span) / std::log(config.MaximumRetryCount);
}

std::optional<TimeSpan> RetryExponential::GetNextRetryInterval(const std::string& batchId,
                                                               const Exception& lastException,
                                                               TimeSpan remainingTime) const {
  const auto known = _retryCounts.find(batchId);
  const std::int32_t count = known == _retryCounts.end() ? 0 : known->second;
  const auto* error = lastException.As<EventHubsException>();
  if (count >= _config.MaximumRetryCount || !error || !error->IsTransient) return {};

  const auto longer = static_cast<std::int64_t>(std::pow(_retryFactor, count) * 1000);
  const TimeSpan interval =
      TimeSpan::FromSeconds(_config.DefaultRetryMinimumBackoffSeconds) + TimeSpan::FromMilliseconds(longer);
  // A try that took nearly all of its time has waited long enough.
  const TimeSpan patience = std::max(interval, TimeSpan::FromSeconds(_config.TimerToleranceSeconds));
  return remainingTime < patience ? TimeSpan() : interval;
}

}  // namespace varnholt
