#include "packages/palomir/PalomirServerCallRequest.h"

#include "base/text/EmailUtility.h"
#include "packages/palomir/RequestResult.h"

namespace varnholt {

PalomirServerCallRequest::PalomirServerCallRequest(const PalomirConfig& config, Content content)
    : Url(config.Address() + content.Endpoint),
      ApiKey(config.ApiKey),
      Json(std::move(content.Json)),
      Headers(std::move(content.Headers)),
      _identifier(std::move(content.Endpoint)),
      _patience(config.RemoteAccess),
      _alwaysRetryOnTimeout(content.AlwaysRetryOnTimeout) {}

std::string PalomirServerCallRequest::Segment(const std::string& id) { return EmailUtility::EscapeUrl(id); }

bool PalomirServerCallRequest::ShouldRetryOnTimeout(std::int32_t retriesSoFar) {
  _retries = retriesSoFar;
  return _alwaysRetryOnTimeout || IsLeft(retriesSoFar);
}

bool PalomirServerCallRequest::ShouldRetryOnError(const Exception& error, std::int32_t retriesSoFar) {
  _retries = retriesSoFar;
  // A conflict stays one; who asked must settle it.
  const auto* answer = error.As<PalomirRequestException>();
  return !(answer && answer->ResponseCode == ResponseCodes::Conflict_409) && IsLeft(retriesSoFar);
}

bool PalomirServerCallRequest::IsLeft(std::int32_t retriesSoFar) const {
  return _patience.MaxRetryCount < 0 || retriesSoFar < _patience.MaxRetryCount;
}

}  // namespace varnholt
