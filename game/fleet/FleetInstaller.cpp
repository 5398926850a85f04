#include "game/fleet/FleetInstaller.h"

#include "base/container/Context.h"
#include "game/fleet/FleetProductionModel.h"
#include "game/fleet/ShipModelPool.h"

namespace varnholt {

void InstallFleet(Context& savegame, Context& game) {
  savegame.Single<ShipsPoolPersistence>();
  savegame.Single<ShipPerformance>();
  savegame.Single<FleetProductionModel>();

  game.Makes<ShipModel>();
  game.Single<ShipModelPool>().AtOnce();
}

}  // namespace varnholt
