#include "packages/palomir/RequestResult.h"

#include <fmt/format.h>

namespace varnholt {

PalomirRequestException::PalomirRequestException(const WebAnswer& answer)
    : PalomirException(fmt::format("Request FAILED! Message: {} | Code: {} | Response: {}", answer.error,
                                   answer.status, answer.body)),
      IWebRequestExecution(answer) {}

}  // namespace varnholt
