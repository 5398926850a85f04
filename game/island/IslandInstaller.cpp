#include "game/island/IslandInstaller.h"

#include "base/container/Context.h"
#include "game/island/IslandLife.h"
#include "game/island/IslandMist.h"

namespace varnholt {

void InstallIsland(Context& game) {
  game.Single<IslandView>();
  game.Single<IslandLife>();
  game.Single<IslandMist>();
}

}  // namespace varnholt
