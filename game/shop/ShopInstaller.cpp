#include "game/shop/ShopInstaller.h"

#include "base/container/Context.h"
#include "game/shop/ClosedShop.h"
#include "game/shop/ShopTrigger.h"
#include "game/shop/ShopUnlockModel.h"

namespace varnholt {

void InstallShop(Context& savegame) {
  savegame.Single<ShopTrigger>();
  savegame.Single<ShopUnlockModel>();
}

void InstallShopViews(Context& game) { game.Single<ClosedShop>(); }

}  // namespace varnholt
