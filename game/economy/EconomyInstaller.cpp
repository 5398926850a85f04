#include "game/economy/EconomyInstaller.h"

#include "base/container/Context.h"
#include "engine/views/ViewPool.h"
#include "game/economy/CaptainCashPersistence.h"
#include "game/economy/CashGainView.h"
#include "game/economy/CashPersistence.h"
#include "game/economy/CurrencyParticleSystemTrigger.h"
#include "game/economy/EnergyModel.h"
#include "game/economy/ShipPartsPersistence.h"
#include "game/economy/SuperCashPersistence.h"
#include "game/island/IslandView.h"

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

void InstallEconomyViews(Context& game) {
  game.From([](const IslandView& island, const ViewLoader& loader) {
    return std::make_unique<ViewPool<CashGainView>>(island.Root(), "", 0, loader);
  });
}

}  // namespace varnholt
