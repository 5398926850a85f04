#pragma once
#include "game/economy/purchases/IapService.h"
#include "game/economy/purchases/StoreProducts.h"
#include "game/rewards/IRewardOverlayTrigger.h"
#include "game/screen/texts/LocalizationKeys.h"
#include "game/shop/offers/OfferPool.h"

namespace varnholt {

// Celebrates what was bought. A captain who was bought is celebrated like any other who is hired.
class OfferRewardController final : public IInitializable {
 public:
  struct Surroundings {
    const IapService& Store;
    const OfferPool& Offers;
    const IRewardOverlayTrigger& Celebration;
    const LocalizationKeys& Terms;
  };
  OfferRewardController(IDisposer& life, const Surroundings& around) : _life(life), _around(around) {}

  void Initialize() override {
    for (const OfferModel& offer : _around.Offers.AllOffers()) {
      const IapData& product = offer.Product();
      if (product.IapType == IapType::Captain) continue;
      ForStoreStringAsUnitObservable(_around.Store.OnPurchaseCompleted(),
                                     _around.Store.StoreString(product.IapId))
          .Subscribe(_life, [this, &offer] { DisplayRewardOverlay(offer); });
    }
  }

 private:
  void DisplayRewardOverlay(const OfferModel& offer) {
    _around.Celebration.ShowOverlay().OnNext({.RewardType = RewardOverlayType::Purchase,
                                              .RewardOverlayContent = offer.Look().CharacterSprite,
                                              .HeaderText = _around.Terms.Get("YouReceived"),
                                              .DescriptionText = _around.Terms.Get(offer.Product().IapName)});
  }

  IDisposer& _life;
  const Surroundings& _around;
};

}  // namespace varnholt
