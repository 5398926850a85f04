#include "game/fleet/FleetInstaller.h"

#include "base/container/Context.h"
#include "game/docks/DocksModelPool.h"
#include "game/fleet/FleetProductionModel.h"
#include "game/fleet/IdleCashCalculationModel.h"
#include "game/fleet/ShipModelPool.h"
#include "game/shipyard/AvailableShipsModel.h"
#include "game/shipyard/ShipBlueprintPersistence.h"

namespace varnholt {

void InstallFleet(Context& root) {
  root.Single<ShipsData>();
  root.Single<DocksData>();
  root.Single<CaptainsData>();
}

void InstallFleet(Context& savegame, Context& game) {
  savegame.Single<ShipsPoolPersistence>();
  savegame.Single<DocksPoolPersistence>();
  savegame.Single<ShipPartsPersistence>();
  savegame.Single<ShipBlueprintPersistence>();
  savegame.Single<FleetProductionModel>();
  savegame.Single<IdleCashCalculationModel>();

  game.Single<Harbour>();
  game.Makes<ShipModel>();
  game.Single<ShipModelPool>().AtOnce();
  game.Single<DocksModelPool>();
  game.Single<AvailableShipsModel>();
}

}  // namespace varnholt
