#pragma once
#include <functional>

#include "base/container/Context.h"
#include "base/network/INetworkConnectionProvider.h"

namespace varnholt {

// Asks the device in every frame and tells when its answer changes.
class NetworkConnectionService final : public INetworkConnectionProvider, public ITickable {
 public:
  using Interfaces = Serves<INetworkConnectionProvider>;
  explicit NetworkConnectionService(std::function<bool()> reachable)
      : _reachable(std::move(reachable)), _isConnected(_reachable()) {}

  const IReadOnlyReactiveProperty<bool>& IsConnected() const override { return _isConnected; }
  void Tick() override { _isConnected.Set(_reachable()); }

 private:
  std::function<bool()> _reachable;
  ReactiveProperty<bool> _isConnected;
};

}  // namespace varnholt
