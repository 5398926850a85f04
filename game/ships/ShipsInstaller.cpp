#include "game/ships/ShipsInstaller.h"

#include "base/container/Context.h"
#include "game/ships/SelectedShipHighlightTrigger.h"
#include "game/ships/ShipEffectTrigger.h"
#include "game/ships/ShipPanelModel.h"
#include "game/ships/ShipSpritesConfig.h"
#include "game/ships/ShipViewInstaller.h"

namespace varnholt {

void InstallShips(Context& game) {
  game.Single<ShipSpritesConfig>();
  game.Single<ShipEffectTrigger>();
  game.Single<SelectedShipHighlightTrigger>();
  game.Single<ShipPanelModel>();
}

void ShipViewInstaller::Install(Context& /*ship*/) {}

}  // namespace varnholt
