#include "game/shipyard/ShipyardInstaller.h"

#include "base/container/Context.h"
#include "game/shipyard/ShipPartExchangeSelectionModel.h"
#include "game/shipyard/ShipPartExchangeUnlockModel.h"
#include "game/shipyard/ShipyardModel.h"
#include "game/shipyard/ShipyardPanelTrigger.h"
#include "game/shipyard/ShipyardShipModelPool.h"
#include "game/shipyard/ShipyardTutorialModel.h"

namespace varnholt {

void InstallShipyard(Context& savegame, Context& game) {
  savegame.Single<ShipyardPanelTrigger>();

  game.Single<ShipyardModel>().AtOnce();
  game.Single<ShipyardTutorialModel>().AtOnce();
  game.Makes<ShipyardShipModel>();
  game.Single<ShipyardShipModelPool>();
  game.Single<ShipPartExchangeSelectionModel>();
  game.Single<ShipPartExchangeUnlockModel>();
}

}  // namespace varnholt
