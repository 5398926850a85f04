#include "game/boosts/BoostsInstaller.h"

#include "base/container/Context.h"
#include "game/boosts/BoostPool.h"

namespace varnholt {

void InstallBoosts(Context& savegame) {
  savegame.Single<BoostPersistence>();
  savegame.Single<AdBoostPersistence>();
  savegame.Single<BoostPool>();
}

}  // namespace varnholt
