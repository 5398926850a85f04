#include "game/docks/DocksInstaller.h"

#include "base/container/Context.h"
#include "game/docks/DocksInitializer.h"
#include "game/docks/IslandMist.h"

namespace varnholt {

void InstallDocks(Context& savegame, Context& game) {
  savegame.Single<DocksPoolPersistence>();

  game.Single<DocksModelPool>();
}

void InstallDockViews(Context& game) {
  game.Makes<DockModel>();
  game.Single<DockPool>();
  game.Single<DockTutorialModel>();
  game.Single<DockSurroundings>();
  game.Makes<DockController>();
  game.Single<DocksInitializer>();
  game.Single<IslandMist>();
}

}  // namespace varnholt
