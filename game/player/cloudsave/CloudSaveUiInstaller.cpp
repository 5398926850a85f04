#include "game/player/cloudsave/CloudSaveUiInstaller.h"

#include "base/container/Context.h"
#include "game/player/cloudsave/CloudSaveMasterPanelController.h"

namespace varnholt {

void InstallCloudSaveUi(Context& game) {
  game.Single<CloudSavePanelStatusSelectionModel>();
  game.Single<CloudSaveErrorPanelMediatorModel>();
  game.Single<CloudSavePanelMediatorModel>();
  game.Single<CloudSaveAnalyticsModel>();
  game.Single<CloudSaveTexts>();
  game.Single<CloudSaveMasterPanelView>();
  game.Single<CloudSaveMasterPanelController>();
}

}  // namespace varnholt
