#pragma once
#include "base/reactive/ReactiveProperty.h"

namespace varnholt {

class INetworkConnectionProvider {
 public:
  virtual ~INetworkConnectionProvider() = default;
  // Whether the device could reach the internet; no server has been asked.
  virtual const IReadOnlyReactiveProperty<bool>& IsConnected() const = 0;
};

}  // namespace varnholt
