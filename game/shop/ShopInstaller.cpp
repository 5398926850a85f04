#include "game/shop/ShopInstaller.h"

#include "base/container/Context.h"
#include "game/shop/ConfirmSuperCashPurchaseService.h"
#include "game/shop/IapBundleRewardController.h"
#include "game/shop/ShopBuildingController.h"
#include "game/shop/ShopPanelController.h"
#include "game/shop/ShopTrigger.h"
#include "game/shop/ShopUnlockModel.h"

namespace varnholt {

void InstallShop(Context& savegame) {
  savegame.Single<ShopTrigger>();
  savegame.Single<ShopUnlockModel>();
  savegame.Single<BundleModel::Surroundings>();
  savegame.Single<BundlePool>();
}

void InstallShopViews(Context& game) {
  game.Single<ShopTexts>();
  game.Single<ConfirmSuperCashPurchasePopupView>();
  game.Single<ConfirmSuperCashPurchaseService>();
  game.Makes<BundleController>();
  game.Single<IapBundles>();
  game.Single<IapBundleRewardController::Surroundings>();
  game.Single<IapBundleRewardController>();
  game.Single<ShopPanelView>();
  game.Single<ShopPanelController>();
  game.Single<ShopTutorial>();
  game.Single<ShopBuildingView>();
  game.Single<ShopBuildingController>();
}

}  // namespace varnholt
