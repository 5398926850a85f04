#pragma once
#include "game/cheats/AbstractCheatContainer.h"
#include "platform/network/PhoneNetwork.h"

namespace varnholt {

class NetworkCheatContainer final : public AbstractCheatContainer {
 public:
  NetworkCheatContainer(IDisposer& life, CheatConsole& console, PhoneNetwork& network)
      : AbstractCheatContainer(life, console) {
    Category("Network");
    Switch(
        "Network", [&network] { return network.Reachability() != NetworkReachability::NotReachable; },
        [&network](bool on) { network.Switch(on); });
  }
};

}  // namespace varnholt
