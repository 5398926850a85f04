/*
 * Puts into the game's context what the ships share, from sprites and triggers to the pool of
 * their views.
 */
#include "game/ships/ShipsInstaller.h"

#include "base/container/Context.h"
#include "engine/views/ViewPool.h"
#include "game/island/IslandView.h"
#include "game/ships/FarToNear.h"
#include "game/ships/SelectedShipHighlightTrigger.h"
#include "game/ships/ShipController.h"
#include "game/ships/ShipEffectTrigger.h"
#include "game/ships/ShipPanelModel.h"
#include "game/ships/ShipsInitializer.h"

namespace varnholt {

void InstallShips(Context& game) {
  game.Single<ShipSpritesConfig>();
  game.Single<ShipEffectTrigger>();
  game.Single<SelectedShipHighlightTrigger>();
  game.Single<ShipPanelModel>();
  game.From([](const IslandView& island, const ViewLoader& loader) {
    auto ships = std::make_unique<ViewPool<ShipView>>(island.Ships(), "", 0, loader);
    // The result of Find is used at once, so a node named ShipViewPool must be there by now; keep
    // this after the making of the pool.
    island.Ships().Find("ShipViewPool")->Add<FarToNear>();
    return ships;
  });
  game.Single<ShipsInitializer>();
}

}  // namespace varnholt
