#pragma once
#include "base/container/IInitializable.h"
#include "base/container/Lazy.h"
#include "base/network/INetworkConnectionProvider.h"
#include "base/reactive/CombineLatest.h"
#include "packages/dataprivacy/IDataPrivacyService.h"

namespace varnholt {

// The way to the game's own servers: shut, whatever the network says, until the player has answered what may
// be known. Whoever is too young has no account there, and leaves no trace.
class ServerConnection final : public INetworkConnectionProvider, public IInitializable {
 public:
  ServerConnection(IDisposer& life, const INetworkConnectionProvider& network,
                   const Lazy<IDataPrivacyService>& privacy)
      : _life(life), _network(network), _privacy(privacy) {}

  const IReadOnlyReactiveProperty<bool>& IsConnected() const override { return _isConnected; }
  void Initialize() override {
    CombineUsingAnd(_network.IsConnected(), _privacy->IsStatusAvailable())
        .Subscribe(_life, [this](bool open) { _isConnected.Set(open); });
  }

 private:
  IDisposer& _life;
  const INetworkConnectionProvider& _network;
  const Lazy<IDataPrivacyService> _privacy;  // lazily: it sends reports, and so needs this class
  ReactiveProperty<bool> _isConnected;
};

}  // namespace varnholt
