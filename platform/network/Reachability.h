#pragma once
#include <cstdint>

namespace varnholt {

enum class NetworkReachability : std::int32_t {
  NotReachable = 0,
  ReachableViaCarrierDataNetwork = 1,
  ReachableViaLocalAreaNetwork = 2
};

// Whether this computer could reach the internet. May be asked in every frame: it looks once a second. One
// that knows only itself can't, unless the servers that the game wants run there.
NetworkReachability InternetReachability(bool loopbackCounts);

}  // namespace varnholt
