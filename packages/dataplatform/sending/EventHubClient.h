#pragma once
#include "base/container/Serves.h"
#include "packages/dataplatform/sending/EndpointFetcher.h"
#include "packages/dataplatform/sending/IEventHubClient.h"
#include "packages/dataplatform/sending/RetryExponential.h"
#include "packages/promises/Worker.h"

namespace varnholt {

// Sends a batch of events as one request, and tries again for a while when nobody answers.
class EventHubClient final : public IEventHubClient {
 public:
  using Interfaces = Serves<IEventHubClient>;
  struct Surroundings {
    varnholt::Scheduler& Time;
    WebClient& Web;
    varnholt::Worker& Worker;
    const EndpointFetcher& Endpoints;
    const INetworkConnectionProvider& Network;
    RetryExponential& Retries;
  };
  EventHubClient(IDisposer& life, const Surroundings& around);

  const IReadOnlyReactiveProperty<bool>& Available() const override { return _available; }
  IPromise<std::string> SendMessages(const std::string& batchId, Batch events) override;

 private:
  IPromise<std::string> Try(const std::string& batchId, DateTime sent, const Batch& events);
  IPromise<std::string> Post(const std::string& body);

  IDisposer& _life;
  const Surroundings& _around;
  IReadOnlyReactiveProperty<bool> _available;
};

}  // namespace varnholt
