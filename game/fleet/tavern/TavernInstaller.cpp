/*
 * Registers the tavern's models, views and controllers with the game's container, grouped by
 * panel. Types that are needed once are entered with Single, those that are built repeatedly with
 * Makes.
 */
#include "game/fleet/tavern/TavernInstaller.h"

#include "base/container/Context.h"
#include "game/fleet/tavern/CaptainAssignmentPanelController.h"
#include "game/fleet/tavern/CaptainDetailPanelController.h"
#include "game/fleet/tavern/CaptainsBuildingController.h"
#include "game/fleet/tavern/CaptainsGatchaChancesPanelController.h"
#include "game/fleet/tavern/CaptainsGatchaPanelController.h"
#include "game/fleet/tavern/CaptainsPanelController.h"
#include "game/fleet/tavern/CaptainsTutorial.h"

namespace varnholt {

void InstallTavern(Context& game) {
  game.Single<CaptainDetailPanelModel>();
  game.Single<CaptainDetailPanelView>();
  game.Single<CaptainDetailPanelController>();
  // Made on demand through its factory: the captains' panel asks for one portrait controller per
  // captain.
  game.Makes<CaptainPortraitController>();

  game.Single<CaptainAssignmentPanelModel>();
  game.Makes<CaptainAssignmentItemController>();
  game.Single<CaptainAssignmentPanelView>();
  game.Single<CaptainAssignmentPanelController>();

  game.Single<CaptainsBuildingView>();
  game.Single<CaptainsBuildingController>();
  game.Single<CaptainsTutorial>();
  // Other code refers to this panel by its view type, as CaptainsTutorial does.
  game.Single<CaptainsPanelView>();
  game.Single<CaptainsPanelController>();

  // CaptainsPanelController opens the draw by this view type.
  game.Single<CaptainsGatchaPanelView>();
  game.Single<CaptainsGatchaPanelController>();
  game.Single<CaptainsGatchaChancesPanelView>();
  game.Single<CaptainsGatchaChancesPanelController>();
}

}  // namespace varnholt
