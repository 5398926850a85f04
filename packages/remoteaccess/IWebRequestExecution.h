#pragma once
#include <optional>

#include "engine/web/WebClient.h"

namespace varnholt {

// What came of one request to a web server, as every client of ours reads it.
struct IWebRequestExecution {
  using Headers = decltype(WebAnswer::headers);
  IWebRequestExecution() = default;
  explicit IWebRequestExecution(const WebAnswer& answer, bool keepsBody = true)
      : Error(answer.Failed()),
        Exception(answer.error),
        ResponseCode(answer.status),
        ResponseHeaders(answer.headers) {
    if (keepsBody) Response = answer.body;
  }

  bool Error = true;  // no answer, or a status of 400 and above
  std::string Exception;
  std::optional<std::string> Response;
  std::int64_t ResponseCode = 0;
  Headers ResponseHeaders;
};

}  // namespace varnholt
