/*
 * Sorts failures by status code if a web answer is attached, otherwise by type or message.
 */
#include "packages/remoteaccess/ExpectedFailure.h"

#include "packages/promises/Bridges.h"
#include "packages/remoteaccess/IWebRequestExecution.h"

namespace varnholt {

bool IsExpectedFailure(const Exception& error) {
  constexpr std::int64_t kNobody = 0, kConflict = 409, kOutOfService = 503;
  // The status alone decides here: a 500 is unexpected, even if its message says
  // "ServiceUnavailable".
  if (const auto* answer = error.As<IWebRequestExecution>())
    return answer->ResponseCode == kNobody || answer->ResponseCode == kConflict ||
           answer->ResponseCode == kOutOfService;
  return error.As<TimeoutException>() || error.Message().find("ServiceUnavailable") != std::string::npos;
}

}  // namespace varnholt
