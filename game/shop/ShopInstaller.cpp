#include "game/shop/ShopInstaller.h"

#include "base/container/Context.h"
#include "game/shop/ShopTrigger.h"
#include "game/shop/ShopUnlockModel.h"

namespace varnholt {

void InstallShop(Context& savegame) {
  savegame.Single<ShopTrigger>();
  savegame.Single<ShopUnlockModel>();
}

}  // namespace varnholt
