/*
 * Registers the harbour's texts, models and controllers with the game's container, including the
 * two initialisers that set up the docks and the mist.
 */
#include "game/harbour/HarbourInstaller.h"

#include "base/container/Context.h"
#include "game/harbour/DocksInitializer.h"
#include "game/harbour/IslandMist.h"
#include "game/harbour/NextDockModel.h"

namespace varnholt {

void InstallHarbour(Context& game) {
  game.Single<HarbourTexts>();
  game.Makes<DockModel>();
  game.Single<DockPool>();
  game.Single<NextDockModel>();
  game.Single<DockTutorialModel>();
  game.Makes<DockController>();
  game.Single<DocksInitializer>();
  game.Single<IslandMist>();
}

}  // namespace varnholt
