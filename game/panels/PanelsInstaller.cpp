/*
 * Registers the panel services and framework as singles, together with the queue for panels that
 * open by themselves.
 */
#include "game/panels/PanelsInstaller.h"

#include "base/container/Context.h"
#include "game/panels/PanelController.h"
#include "game/panels/PanelQueue.h"

namespace varnholt {

void InstallPanels(Context& game) {
  game.Single<PanelManagementService>();
  game.Single<PanelQueue>();
  game.Single<OpenPanelService>();
  game.Single<ClosePanelService>();
  game.Single<PanelFramework>();
}

}  // namespace varnholt
