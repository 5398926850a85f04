#include "game/fleet/docks/DocksInstaller.h"

#include "base/container/Context.h"
#include "game/fleet/docks/DocksModelPool.h"

namespace varnholt {

void InstallDocks(Context& savegame, Context& game) {
  savegame.Single<DocksPoolPersistence>();

  game.Single<DocksModelPool>();
}

}  // namespace varnholt
