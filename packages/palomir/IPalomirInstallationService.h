#pragma once
#include <string>

#include "base/reactive/ReactiveProperty.h"
#include "packages/promises/IPromise.h"

namespace varnholt {

// The player's account: each installation of the game gets a number from the server, once. A player who signs
// in on a second device goes on under the number of the first.
class IPalomirInstallationService {
 public:
  virtual ~IPalomirInstallationService() = default;
  virtual const IReadOnlyReactiveProperty<bool>& IsInstalled() const = 0;  // once there is a number
  // The number; empty without one.
  virtual const IReadOnlyReactiveProperty<std::string>& NubeloId() const = 0;
  // Asks for a number where there is none. Who asks while that goes on already hears what comes of it, too.
  virtual IPromise<> Install() = 0;
  virtual void OverrideNubeloId(const std::string& nubeloId) = 0;
};

}  // namespace varnholt
