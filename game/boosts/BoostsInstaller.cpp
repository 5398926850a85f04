#include "game/boosts/BoostsInstaller.h"

#include "base/container/Context.h"
#include "game/boosts/BoostPool.h"
#include "game/boosts/BoostTriggers.h"

namespace varnholt {

void InstallBoosts(Context& savegame) {
  savegame.Single<BoostTriggers>();
  savegame.Single<BoostPersistence>();
  savegame.Single<AdBoostPersistence>();
  savegame.Single<BoostPool>();
}

}  // namespace varnholt
