#pragma once
#include <cstdint>
#include <string>

#include "base/errors/Exception.h"
#include "base/time/TimeSpan.h"

namespace varnholt {

// What is asked of a server, and how patient one is with it.
class IServerCallRequest {
 public:
  virtual ~IServerCallRequest() = default;

  // An attempt whose progress doesn't move for so long has timed out.
  virtual TimeSpan Timeout() const = 0;
  // An answer may be null; otherwise that is an error.
  virtual bool NullIsValidResult() const { return false; }
  // Whether it is worth another attempt, after so many retries: 0 when the first attempt has ended. A
  // time-out that is not retried is an error, and judged once more.
  virtual bool ShouldRetryOnTimeout(std::int32_t retriesSoFar) = 0;
  virtual bool ShouldRetryOnError(const Exception& error, std::int32_t retriesSoFar) = 0;
  virtual TimeSpan TimeUntilRetry() const = 0;
  virtual std::string ToString() const = 0;  // for the log: neither keys nor what players write
};

}  // namespace varnholt
