#include "game/island/IslandInstaller.h"

#include "base/container/Context.h"
#include "game/island/IslandLife.h"

namespace varnholt {

void InstallIsland(Context& game) {
  game.Single<IslandView>();
  game.Single<IslandLife>();
}

}  // namespace varnholt
