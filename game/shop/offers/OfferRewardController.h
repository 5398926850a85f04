#pragma once
#include "game/economy/purchases/IapService.h"
#include "game/economy/purchases/StoreProducts.h"
#include "game/rewards/IRewardOverlayTrigger.h"
#include "game/screen/texts/LocalizationKeys.h"
#include "game/shop/offers/OfferPool.h"
#include "game/shop/offers/OfferSpriteConfig.h"

namespace varnholt {

// Celebrates what was bought. A captain introduces herself.
class OfferRewardController final : public IInitializable {
 public:
  struct Surroundings {
    const IapService& Store;
    const OfferPool& Offers;
    const OfferSpriteConfig& Looks;
    const IRewardOverlayTrigger& Rewards;
    const LocalizationKeys& Texts;
  };
  OfferRewardController(IDisposer& life, const Surroundings& around) : _life(life), _around(around) {}

  void Initialize() override {
    for (const OfferModel& offer : _around.Offers.AllOffers()) {
      const IapData& product = offer.Product();
      if (product.IapType == IapType::Captain) continue;
      ForStoreStringAsUnitObservable(_around.Store.OnPurchaseCompleted(),
                                     _around.Store.StoreString(product.IapId))
          .Subscribe(_life, [this, &product] { DisplayRewardOverlay(product); });
    }
  }

 private:
  void DisplayRewardOverlay(const IapData& product) {
    _around.Rewards.ShowOverlay().OnNext(
        {.RewardOverlayContent = _around.Looks.GetSpriteData(product).CharacterSprite,
         .HeaderText = _around.Texts.Get("YouReceived"),
         .DescriptionText = _around.Texts.Get(product.IapName)});
  }

  IDisposer& _life;
  const Surroundings& _around;
};

}  // namespace varnholt
