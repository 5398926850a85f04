#include "game/tavern/TavernInstaller.h"

#include "base/container/Context.h"
#include "game/tavern/CaptainAssignmentPanelController.h"
#include "game/tavern/CaptainDetailPanelController.h"
#include "game/tavern/CaptainsBuildingController.h"
#include "game/tavern/CaptainsGatchaChancesPanelController.h"
#include "game/tavern/CaptainsGatchaPanelController.h"
#include "game/tavern/CaptainsPanelController.h"

namespace varnholt {

void InstallTavern(Context& game) {
  game.Single<CaptainDetailPanelModel>();
  game.Single<CaptainDetailPanelView>();
  game.Single<CaptainDetailPanelController>();
  game.Makes<CaptainPortraitController>();

  game.Single<CaptainAssignmentPanelModel>();
  game.Makes<CaptainAssignmentItemController>();
  game.Single<CaptainAssignmentPanelView>();
  game.Single<CaptainAssignmentPanelController>();

  game.Single<CaptainsBuildingView>();
  game.Single<CaptainsBuildingController>();
  game.Single<CaptainsPanelView>();
  game.Single<CaptainsPanelController>();

  game.Single<CaptainsGatchaPanelView>();
  game.Single<CaptainsGatchaPanelController>();
  game.Single<CaptainsGatchaChancesPanelView>();
  game.Single<CaptainsGatchaChancesPanelController>();
}

}  // namespace varnholt
