#pragma once
#include <string>

#include "base/reactive/ReactiveProperty.h"

namespace varnholt {

// The player's account, as far as this device knows it.
class IPalomirInstallationService {
 public:
  virtual ~IPalomirInstallationService() = default;
  virtual const IReadOnlyReactiveProperty<std::string>& NubeloId() const = 0;  // its number; empty without one
};

}  // namespace varnholt
