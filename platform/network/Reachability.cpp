#include "platform/network/Reachability.h"

#include <chrono>
#include <ifaddrs.h>
#include <net/if.h>
#include <string_view>

namespace varnholt {
namespace {

NetworkReachability Look(bool loopbackCounts) {
  ifaddrs* all = nullptr;
  if (getifaddrs(&all) != 0) return NetworkReachability::NotReachable;
  auto best = NetworkReachability::NotReachable;
  for (const ifaddrs* one = all; one; one = one->ifa_next) {
    if (!one->ifa_addr || !(one->ifa_flags & IFF_UP) || !(one->ifa_flags & IFF_RUNNING)) continue;
    if (!loopbackCounts && (one->ifa_flags & IFF_LOOPBACK)) continue;
    const std::string_view name = one->ifa_name;
    const bool carrier = name.starts_with("wwan") || name.starts_with("ppp") || name.starts_with("rmnet");
    if (!carrier) {
      best = NetworkReachability::ReachableViaLocalAreaNetwork;
    } else if (best == NetworkReachability::NotReachable) {
      best = NetworkReachability::ReachableViaCarrierDataNetwork;
    }
  }
  freeifaddrs(all);
  return best;
}

}  // namespace

NetworkReachability InternetReachability(bool loopbackCounts) {
  using Clock = std::chrono::steady_clock;
  static Clock::time_point next;
  static auto last = NetworkReachability::NotReachable;
  if (const auto now = Clock::now(); now >= next) {
    next = now + std::chrono::seconds(1);
    last = Look(loopbackCounts);
  }
  return last;
}

}  // namespace varnholt
