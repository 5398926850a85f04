/*
 * Registers the services that manage, open and close panels, and the framework that panel
 * controllers are built with.
 */
#include "game/panels/PanelFrameworkInstaller.h"

#include "base/container/Context.h"
#include "game/panels/PanelController.h"

namespace varnholt {

void InstallPanelFramework(Context& game) {
  game.Single<PanelManagementService>();
  game.Single<OpenPanelService>();
  game.Single<ClosePanelService>();
  game.Single<PanelFramework>();
}

}  // namespace varnholt
