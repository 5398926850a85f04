#include "game/screen/panels/PanelsInstaller.h"

#include "base/container/Context.h"
#include "game/screen/panels/PanelController.h"
#include "game/screen/panels/PanelQueue.h"

namespace varnholt {

void InstallPanels(Context& game) {
  game.Single<PanelManagementService>();
  game.Single<PanelQueue>();
  game.Single<OpenPanelService>();
  game.Single<ClosePanelService>();
  game.Single<PanelFramework>();
}

}  // namespace varnholt
