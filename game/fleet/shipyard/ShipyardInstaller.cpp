/*
 * Registers the shipyard's types in the container: one function for the models, one for the texts,
 * views and controllers. The unlocked blueprints go into the savegame context, everything else
 * into the game context.
 */
#include "game/fleet/shipyard/ShipyardInstaller.h"

#include "base/container/Context.h"
#include "game/fleet/shipyard/ShipPartExchangePanelController.h"
#include "game/fleet/shipyard/ShipyardBuildingController.h"
#include "game/fleet/shipyard/ShipyardModel.h"
#include "game/fleet/shipyard/ShipyardPanelController.h"
#include "game/fleet/shipyard/ShipyardShipModelPool.h"
#include "game/fleet/shipyard/ShipyardTutorialModel.h"

namespace varnholt {

void InstallShipyard(Context& savegame, Context& game) {
  savegame.Single<ShipBlueprintPersistence>();

  game.Single<AvailableShipsModel>();
  // AtOnce matters here: the constructor starts to listen for added blueprints, and one added
  // before that would never count as unseen.
  game.Single<ShipyardModel>().AtOnce();
  game.Single<ShipyardTutorialModel>().AtOnce();
  game.Makes<ShipyardShipModel>();
  game.Single<ShipyardShipModelPool>();
  game.Single<ShipPartExchangeSelectionModel>();
  game.Single<ShipPartExchangeUnlockModel>();
}

void InstallShipyardViews(Context& game) {
  game.Single<ShipyardTexts>();
  game.Single<ShipyardPanelTrigger>();
  game.Single<ShipyardPanelView>();
  // Makes rather than Single, as each card needs a controller of its own.
  game.Makes<ShipyardShipController>();
  game.Single<ShipyardTabBuilderController>();
  game.Makes<InventoryShipController>();
  game.Single<ShipyardTabInventoryController>();
  game.Single<ShipyardPanelController>();
  game.Single<ShipPartExchangePanelView>();
  game.Single<ShipPartExchangePanelController>();
  game.Single<ShipyardBuildingView>();
  game.Single<ShipyardBuildingController>();
}

}  // namespace varnholt
