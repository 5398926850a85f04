#include "game/boosts/BoostsInstaller.h"

#include "base/container/Context.h"
#include "game/boosts/BoostTriggers.h"
#include "game/boosts/PermanentBoostModel.h"

namespace varnholt {

void InstallBoosts(Context& savegame) {
  savegame.Single<BoostTriggers>();
  savegame.Single<BoostPersistence>();
  savegame.Single<AdBoostPersistence>();
  savegame.Single<BoostPool>();
  savegame.Single<PermanentBoostModel>().AtOnce();
}

}  // namespace varnholt
