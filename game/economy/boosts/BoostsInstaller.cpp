#include "game/economy/boosts/BoostsInstaller.h"

#include "base/container/Context.h"
#include "game/economy/boosts/BoostTriggers.h"
#include "game/economy/boosts/PermanentBoostModel.h"

namespace varnholt {

void InstallBoosts(Context& savegame) {
  savegame.Single<BoostTriggers>();
  savegame.Single<BoostPersistence>();
  savegame.Single<AdBoostPersistence>();
  savegame.Single<BoostPool>();
  savegame.Single<PermanentBoostModel>().AtOnce();
}

}  // namespace varnholt
