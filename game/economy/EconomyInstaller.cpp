#include "game/economy/EconomyInstaller.h"

#include "base/container/Context.h"
#include "game/economy/IdleCashPanelController.h"

namespace varnholt {

void InstallEconomy(Context& savegame, Context& game) {
  savegame.Single<StatisticsPersistence>();
  savegame.Single<CashPersistence>();
  savegame.Single<IdleCashModel>();

  game.Single<IdleCashPanelView>();
  game.Single<IdleCashPanelController>();
}

}  // namespace varnholt
