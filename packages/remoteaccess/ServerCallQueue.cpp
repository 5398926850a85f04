#include "packages/remoteaccess/ServerCallQueue.h"

#include "packages/promises/Bridges.h"

namespace varnholt {

Exception ServerCallQueue::JudgeTimeout(IServerCallRequest& request, std::int32_t retries) {
  if (request.ShouldRetryOnTimeout(retries)) {
    _logger.Debug("Server Call timed out {0} times. Will retry in {1} s.\n{2}", retries + 1,
                  request.TimeUntilRetry().TotalSeconds(), request.ToString());
    return {};
  }
  const std::string message =
      FormatMessage("Server Call timed out {0} times, but will not be retried anymore.\n{1}",
                    {LogText(retries + 1), request.ToString()});
  _logger.Debug(message);
  return Exception::Make<TimeoutException>(message);
}

bool ServerCallQueue::IsWorthAnother(IServerCallRequest& request, const Exception& error,
                                     std::int32_t retries) {
  _logger.Error(request, error, "Server Call failed with exception {0}", error.Message());
  const bool isWorthIt = request.ShouldRetryOnError(error, retries);
  if (isWorthIt) {
    _logger.Debug("Server Call failed. Will retry in {0} s.\n{1}", request.TimeUntilRetry().TotalSeconds(),
                  request.ToString());
  } else {
    _logger.Debug("Server Call failed {0} times, but will not be retried anymore.\n{1}", retries + 1,
                  request.ToString());
  }
  return isWorthIt;
}

}  // namespace varnholt
