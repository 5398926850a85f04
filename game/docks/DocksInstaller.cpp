#include "game/docks/DocksInstaller.h"

#include "base/container/Context.h"
#include "game/docks/DocksInitializer.h"

namespace varnholt {

void InstallDocks(Context& game) {
  game.Makes<DockModel>();
  game.Single<DockPool>();
  game.Single<DockTutorialModel>();
  game.Single<DockSurroundings>();
  game.Makes<DockController>();
  game.Single<DocksInitializer>();
}

}  // namespace varnholt
