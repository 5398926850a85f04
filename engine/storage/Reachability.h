#pragma once
#include <cstdint>

namespace varnholt {

enum class NetworkReachability : std::int32_t {
  NotReachable = 0,
  ReachableViaCarrierDataNetwork = 1,
  ReachableViaLocalAreaNetwork = 2
};

// Whether this device could reach the internet. May be asked in every frame: it looks once a second. A
// machine that knows only itself counts as online, since the servers of a test run there.
NetworkReachability InternetReachability();

}  // namespace varnholt
