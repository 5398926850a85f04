#include "game/rewards/RewardsInstaller.h"

#include "base/container/Context.h"
#include "game/rewards/RewardOverlayTrigger.h"

namespace varnholt {

void InstallRewards(Context& savegame) { savegame.Single<RewardOverlayTrigger>(); }

}  // namespace varnholt
