#pragma once
#include "base/container/Factory.h"
#include "game/rewards/IRewardOverlayTrigger.h"
#include "game/rewards/chests/ChestTexts.h"
#include "game/rewards/gifts/ConsumablePool.h"
#include "game/rewards/gifts/RewardTexts.h"
#include "game/screen/messages/TextBannerService.h"
#include "game/shop/BundleModel.h"
#include "game/shop/ConsumablePackageView.h"
#include "game/shop/IConfirmSuperCashPurchaseService.h"
#include "game/shop/IShopTrigger.h"

namespace varnholt {

// Sells one thing for gems.
class BundleController {
 public:
  struct Surroundings {
    const ConsumablePool& Consumables;
    const BoostsBundlesConfig& BoostPacks;
    const RewardTexts& Texts;
    const ChestTexts& ChestWords;
    IConfirmSuperCashPurchaseService& GemPurchases;
    TextBannerService& Banners;
    const IRewardOverlayTrigger& Celebration;
    const IShopTrigger& Shop;
  };
  using Factory = varnholt::Factory<BundleController(BundleModel& bundle, ConsumablePackageView& view)>;
  BundleController(BundleModel& bundle, ConsumablePackageView& view, IDisposer& life,
                   const Surroundings& around);

 private:
  void TryPurchase();
  void OnConfirm(const RewardItem& promised, const std::string& description);
  RewardItem Promise() const;
  std::string HeaderText() const;
  std::string Description() const;

  BundleModel& _bundle;
  const Surroundings& _around;
};

}  // namespace varnholt
