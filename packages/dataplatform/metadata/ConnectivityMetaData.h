#pragma once
#include "base/container/Serves.h"
#include "packages/dataplatform/metadata/IMetadata.h"
#include "packages/dataplatform/sending/IEventHubClient.h"

namespace varnholt {

class ConnectivityMetaData final : public IConnectivityMetaData {
 public:
  using Interfaces = Serves<IConnectivityMetaData>;
  explicit ConnectivityMetaData(const IEventHubClient& client) : _client(client) {}
  const IReadOnlyReactiveProperty<bool>& IsAvailable() const override { return _client.Available(); }

 private:
  const IEventHubClient& _client;
};

}  // namespace varnholt
