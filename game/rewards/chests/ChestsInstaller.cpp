#include "game/rewards/chests/ChestsInstaller.h"

#include "base/container/Context.h"
#include "game/rewards/chests/FirstTimeUserFlowChestsModel.h"
#include "game/rewards/chests/ShipPartsChestRewardPanelController.h"

namespace varnholt {

void InstallChests(Context& savegame, Context& game) {
  savegame.Single<ShipPartsChestModel>();

  game.Single<FirstTimeUserFlowChestsModel>().AtOnce();
}

void InstallChestViews(Context& game) {
  game.Single<ChestTexts>();
  game.Single<ChestRewardsPanelView>();
  game.Single<ShipPartsChestRewardPanelController>();
}

}  // namespace varnholt
