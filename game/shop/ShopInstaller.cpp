#include "game/shop/ShopInstaller.h"

#include "base/container/Context.h"
#include "game/shop/ClosedShop.h"
#include "game/shop/ConfirmSuperCashPurchaseService.h"
#include "game/shop/ShopTrigger.h"
#include "game/shop/ShopUnlockModel.h"

namespace varnholt {

void InstallShop(Context& savegame) {
  savegame.Single<ShopTrigger>();
  savegame.Single<ShopUnlockModel>();
}

void InstallShopViews(Context& game) {
  game.Single<ClosedShop>();
  game.Single<ShopTexts>();
  game.Single<ConfirmSuperCashPurchasePopupView>();
  game.Single<ConfirmSuperCashPurchaseService>();
}

}  // namespace varnholt
