/*
 * Registers ShipPartsChestModel in the savegame context and FirstTimeUserFlowChestsModel, marked
 * AtOnce, in the game context.
 */
#include "game/chests/ChestsInstaller.h"

#include "base/container/Context.h"
#include "game/chests/FirstTimeUserFlowChestsModel.h"

namespace varnholt {

void InstallChests(Context& savegame, Context& game) {
  savegame.Single<ShipPartsChestModel>();

  game.Single<FirstTimeUserFlowChestsModel>().AtOnce();
}

}  // namespace varnholt
