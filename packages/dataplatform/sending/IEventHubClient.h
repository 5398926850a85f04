#pragma once
#include "packages/dataplatform/events/EventDto.h"
#include "packages/promises/Promise.h"

namespace varnholt {

class IEventHubClient {
 public:
  virtual ~IEventHubClient() = default;
  virtual const IReadOnlyReactiveProperty<bool>& Available() const = 0;
  // Resolves with the server's answer once the events have arrived.
  virtual IPromise<std::string> SendMessages(const std::string& batchId, std::vector<EventDto> events) = 0;
};

}  // namespace varnholt
