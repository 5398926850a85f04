#include "game/rewards/RewardsInstaller.h"

#include "base/container/Context.h"
#include "game/rewards/RewardOverlayPanelController.h"

namespace varnholt {

void InstallRewards(Context& game) {
  game.Single<RewardOverlayTrigger>();
  game.Single<RewardOverlayModel>();
  game.Single<RewardOverlayPanelView>();
  game.Single<RewardOverlayPanelController>();
}

}  // namespace varnholt
