#pragma once
#include <memory>

#include "base/network/INetworkConnectionProvider.h"
#include "base/reactive/Scheduler.h"
#include "base/records/Fields.h"
#include "engine/web/WebClient.h"

namespace varnholt {

// Where events go, and until when.
struct EndpointModel {
  std::string HttpVerb, Url, ContentType, Authorization;
  DateTime ValidUntilUtc;
  void Tell(Fields& f) {
    f("HttpVerb", HttpVerb);
    f("Url", Url);
    f("ContentType", ContentType);
    f("Authorization", Authorization);
    f("ValidUntilUtc", ValidUntilUtc);
  }
  bool operator==(const EndpointModel&) const = default;
};

// Asks where events go as soon as there is a network, and again before the answer gets old.
class EndpointFetcher {
 public:
  EndpointFetcher(const std::string& endpointUrl, IDisposer& life, Scheduler& time, WebClient& web,
                  const INetworkConnectionProvider& network);

  const IReadOnlyReactiveProperty<std::shared_ptr<const EndpointModel>>& Endpoint() const {
    return _endpoint;
  }
  // As of the last answer.
  const IReadOnlyReactiveProperty<bool>& IsEndpointValid() const { return _isEndpointValid; }

 private:
  void Check();
  void Fetch();
  TimeSpan TimeUntilExpiry(const std::shared_ptr<const EndpointModel>& endpoint) const;

  const std::string _endpointUrl;
  IDisposer& _life;
  Scheduler& _time;
  WebClient& _web;
  const INetworkConnectionProvider& _network;
  ReactiveProperty<std::shared_ptr<const EndpointModel>> _endpoint;
  IReadOnlyReactiveProperty<bool> _isEndpointValid;
};

}  // namespace varnholt
