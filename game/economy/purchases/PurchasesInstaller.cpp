#include "game/economy/purchases/PurchasesInstaller.h"

#include "base/container/Context.h"
#include "game/economy/purchases/IapModel.h"

namespace varnholt {

void InstallStore(Context& root) {
  root.Single<IapService::Surroundings>();
  root.Single<IapService>();
}

void InstallPurchases(Context& savegame) { savegame.Single<IapPersistence>(); }

void InstallPurchaseGrants(Context& game) {
  game.Single<IapModel::Surroundings>();
  game.Single<IapModel>();
}

}  // namespace varnholt
