#include "game/economy/stats/StatsInstaller.h"

#include "base/container/Context.h"
#include "game/economy/stats/StatValue.h"

namespace varnholt {

void InstallStats(Context& context) {
  context.Single<BonusTree>();
  context.Makes<StatValueBasic>();
  context.Makes<StatValue2>();
}

}  // namespace varnholt
