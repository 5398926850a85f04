#pragma once
#include "game/economy/purchases/IapService.h"
#include "game/economy/purchases/StoreProducts.h"
#include "game/rewards/IRewardOverlayTrigger.h"
#include "game/screen/messages/TextBannerService.h"
#include "game/shop/IapBundles.h"

namespace varnholt {

// Celebrates each pack that was paid for, and says why a purchase has failed.
class IapBundleRewardController final : public IInitializable {
 public:
  struct Surroundings {
    const IapBundles& Packs;
    const IapService& Store;
    const IRewardOverlayTrigger& Celebration;
    TextBannerService& Banners;
    const LocalizationKeys& Terms;
  };
  IapBundleRewardController(IDisposer& life, const Surroundings& around) : _life(life), _around(around) {}
  void Initialize() override {
    for (const IapBundle& bundle : _around.Packs.All())
      ForStoreStringAsUnitObservable(_around.Store.OnPurchaseCompleted(),
                                     _around.Store.StoreString(bundle.IapId))
          .Subscribe(_life, [this, &bundle] {
            _around.Celebration.ShowOverlay().OnNext({.RewardType = RewardOverlayType::Purchase,
                                                      .RewardOverlayContent = bundle.Sprite,
                                                      .HeaderText = _around.Terms.Get("YouReceived"),
                                                      .DescriptionText = bundle.Content});
          });
    _around.Store.OnPurchaseFailed().Subscribe(_life, [this](PurchaseFailureReason reason) {
      if (reason == PurchaseFailureReason::UserCancelled) return;
      const bool isOffline = reason == PurchaseFailureReason::PurchasingUnavailable;
      _around.Banners.ShowBanner(
          _around.Terms.Get(isOffline ? "CheckYourInternetConnection" : "PurchaseFailed"));
    });
  }

 private:
  IDisposer& _life;
  const Surroundings& _around;
};

}  // namespace varnholt
