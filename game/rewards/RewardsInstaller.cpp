#include "game/rewards/RewardsInstaller.h"

#include "base/container/Context.h"
#include "game/rewards/RewardOverlayPanelController.h"
#include "game/rewards/RewardOverlayTrigger.h"

namespace varnholt {

void InstallRewards(Context& savegame) { savegame.Single<RewardOverlayTrigger>(); }

void InstallRewardViews(Context& game) {
  game.Single<CaptainTexts>();
  game.Single<RewardOverlayPanelView>();
  game.Single<RewardOverlayPanelController>();
}

}  // namespace varnholt
