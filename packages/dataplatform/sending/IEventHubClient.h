#pragma once
#include <functional>

#include "packages/dataplatform/events/EventDto.h"
#include "packages/promises/Promise.h"

namespace varnholt {

class IEventHubClient {
 public:
  virtual ~IEventHubClient() = default;
  virtual const IReadOnlyReactiveProperty<bool>& Available() const = 0;
  // The events as they may be told now: asked for before each try.
  using Batch = std::function<std::vector<EventDto>()>;
  // Resolves with the server's answer once they have arrived.
  virtual IPromise<std::string> SendMessages(const std::string& batchId, Batch events) = 0;
};

}  // namespace varnholt
