#include "game/adboost/AdBoostInstaller.h"

#include "base/container/Context.h"
#include "game/adboost/AdBoostBuildingController.h"
#include "game/adboost/AdBoostPanelController.h"

namespace varnholt {

void InstallAdBoost(Context& savegame) { savegame.Single<AdTimedBoostModel>(); }

void InstallAdBoostViews(Context& game) {
  game.Single<AdBoostTexts>();
  game.Single<AdBoostTutorial>();
  game.Single<AdBoostButtonControllerService>();
  game.Single<AdBoostPanelView>();
  game.Single<AdBoostPanelController>();
  game.Single<AdBoostBuildingView>();
  game.Single<AdBoostBuildingController>();
}

}  // namespace varnholt
