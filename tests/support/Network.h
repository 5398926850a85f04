#pragma once
#include "base/network/INetworkConnectionProvider.h"

namespace varnholt {

// Comes and goes as a test says.
struct Network final : INetworkConnectionProvider {
  const IReadOnlyReactiveProperty<bool>& IsConnected() const override { return connected; }
  ReactiveProperty<bool> connected{true};
};

}  // namespace varnholt
