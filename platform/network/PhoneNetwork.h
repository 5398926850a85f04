#pragma once
#include "engine/loop/Hardware.h"
#include "platform/PlatformSettings.h"
#include "platform/network/Reachability.h"

namespace varnholt {

// The phone's network: what the computer has, until somebody switches it on or off.
class PhoneNetwork {
 public:
  PhoneNetwork(Hardware& hardware, const PlatformSettings& settings)
      : _hardware(hardware), _loopbackCounts(settings.Network.LoopbackCounts) {}

  NetworkReachability Reachability() const {
    if (!_hardware.network) return InternetReachability(_loopbackCounts);
    return *_hardware.network ? NetworkReachability::ReachableViaLocalAreaNetwork
                              : NetworkReachability::NotReachable;
  }
  void Switch(bool on) { _hardware.network = on; }

 private:
  Hardware& _hardware;
  bool _loopbackCounts;
};

}  // namespace varnholt
