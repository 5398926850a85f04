#pragma once
#include "base/container/IInitializable.h"
#include "game/balance/IapDataConfig.h"
#include "game/economy/purchases/IapPersistence.h"
#include "game/videos/ads/IAdService.h"

namespace varnholt {

// Whoever has bought "No more videos" on this island gets every reward without its video.
class NoAdsModel final : public IInitializable {
 public:
  NoAdsModel(IDisposer& life, const IAdService& ads, IapPersistence& purchases, const IapDataConfig& products)
      : _life(life), _ads(ads), _isPurchased(purchases.GetIsPurchased(products.GetIapId(IapType::NoAds))) {}
  void Initialize() override {
    _isPurchased.Subscribe(_life, [this](bool bought) { _ads.NoAdsModeEnabled().Set(bought); });
  }

 private:
  IDisposer& _life;
  const IAdService& _ads;
  const IReadOnlyReactiveProperty<bool>& _isPurchased;
};

}  // namespace varnholt
