#pragma once
#include <stdexcept>

#include "base/records/JsonRecord.h"
#include "packages/remoteaccess/IWebRequestExecution.h"

namespace varnholt {

struct ResponseCodes {
  static constexpr std::int64_t OK_200 = 200, OK_201 = 201, NoContent_204 = 204, BadRequest_400 = 400,
                                Conflict_409 = 409;
};

// An answer whose body nobody reads.
struct EmptyPayload {
  void Tell(Fields&) {}
};

// What a server answered: the body as bytes, and as the record that was asked for.
template <class T>
struct RequestResult {
  explicit RequestResult(const WebAnswer& answer)
      : ResponseCode(answer.status), ResponseHeaders(answer.headers), ResponseData(answer.body) {
    if constexpr (!std::is_same_v<T, EmptyPayload>)
      if (!ResponseData.empty()) Response = FromJson<T>(ResponseData);
  }
  std::int64_t ResponseCode;
  IWebRequestExecution::Headers ResponseHeaders;
  std::string ResponseData;  // empty when there was no body
  std::optional<T> Response;
};

struct PalomirException : std::runtime_error {
  using std::runtime_error::runtime_error;
};

// A server that didn't answer, or said no.
class PalomirRequestException : public PalomirException, public IWebRequestExecution {
 public:
  explicit PalomirRequestException(const WebAnswer& answer);
};

}  // namespace varnholt
