#include "game/economy/EconomyInstaller.h"

#include "base/container/Context.h"
#include "game/economy/CaptainCashPersistence.h"
#include "game/economy/CashPersistence.h"
#include "game/economy/CurrencyParticleSystemTrigger.h"
#include "game/economy/EnergyModel.h"
#include "game/economy/ShipPartsPersistence.h"
#include "game/economy/SuperCashPersistence.h"

namespace varnholt {

void InstallEconomy(Context& savegame, Context& game) {
  savegame.Single<StatisticsPersistence>();
  savegame.Single<CashPersistence>();
  savegame.Single<SuperCashPersistence>();
  savegame.Single<EnergyPersistence>();
  savegame.Single<CaptainCashPersistence>();
  savegame.Single<ShipPartsPersistence>();
  savegame.Single<CurrencyParticleSystemTrigger>();

  game.Single<EnergyModel>();
}

}  // namespace varnholt
