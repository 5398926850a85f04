/*
 * Registers in the game's context what the ships share: sprites, triggers, the panel model, a pool
 * of ship views on the island, and the initializer that gives each ship her own context.
 */
#include "game/fleet/ships/ShipsInstaller.h"

#include "base/container/Context.h"
#include "engine/views/ViewPool.h"
#include "game/fleet/ships/FarToNear.h"
#include "game/fleet/ships/SelectedShipHighlightTrigger.h"
#include "game/fleet/ships/ShipController.h"
#include "game/fleet/ships/ShipEffectTrigger.h"
#include "game/fleet/ships/ShipPanelModel.h"
#include "game/fleet/ships/ShipsInitializer.h"
#include "game/island/IslandView.h"

namespace varnholt {

void InstallShips(Context& game) {
  game.Single<ShipSpritesConfig>();
  game.Single<ShipEffectTrigger>();
  game.Single<SelectedShipHighlightTrigger>();
  game.Single<ShipPanelModel>();
  game.From([](const IslandView& island, const ViewLoader& loader) {
    auto ships = std::make_unique<ViewPool<ShipView>>(island.Ships(), "", 0, loader);
    // The node must exist by now, as the result of Find is used at once. FarToNear is attached to
    // that node, not to the pool object handed back.
    island.Ships().Find("ShipViewPool")->Add<FarToNear>();
    return ships;
  });
  game.Single<ShipsInitializer>();
}

}  // namespace varnholt
