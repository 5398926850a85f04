#include "game/island/IslandInstaller.h"

#include "base/container/Context.h"
#include "game/docks/DockTransformProvider.h"
#include "game/docks/DocksController.h"
#include "game/island/IslandLife.h"

namespace varnholt {

void InstallIsland(Context& game) {
  game.Single<IslandView>();
  game.Single<IslandLife>();
  game.Single<DockTransformProvider>();
  game.Single<DocksController>();
}

}  // namespace varnholt
