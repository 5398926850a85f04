/*
 * Registers the ship panel's texts, view and controllers as singles, so one panel with its helpers
 * serves the ships in turn.
 */
#include "game/harbour/shippanel/ShipPanelInstaller.h"

#include "base/container/Context.h"
#include "game/harbour/shippanel/ShipPanelController.h"

namespace varnholt {

void InstallShipPanel(Context& game) {
  game.Single<ShipPanelTexts>();
  game.Single<ShipUpgradeController>();
  game.Single<ShipAutomationController>();
  game.Single<ShipCaptainController>();
  game.Single<ShipPanelView>();
  game.Single<ShipPanelController>();
}

}  // namespace varnholt
