/*
 * Checks that the connection service asks its probe at each tick and passes on only a result that
 * differs from the last.
 */
#include <gmock/gmock.h>

#include "base/network/NetworkConnectionService.h"

namespace varnholt {
namespace {

TEST(NetworkConnectionService, TellsOnlyChanges) {
  bool reachable = false;
  Disposer life;
  NetworkConnectionService network([&] { return reachable; });
  std::vector<bool> heard;
  network.IsConnected().Subscribe(life, [&](bool connected) { heard.push_back(connected); });
  // Six ticks make four messages: the repeated true and the repeated false are not heard.
  for (bool now : {false, true, true, false, false, true}) {
    reachable = now;
    network.Tick();
  }
  EXPECT_THAT(heard, testing::ElementsAre(false, true, false, true));
}

}  // namespace
}  // namespace varnholt
