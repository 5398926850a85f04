#pragma once
#include "base/container/Factory.h"
#include "game/screen/texts/LocalizationKeys.h"
#include "game/shop/IShopUnlockModel.h"
#include "game/videos/consecutiveads/ConsecutiveAdModel.h"
#include "game/videos/consecutiveads/ConsecutiveAdView.h"

namespace varnholt {

// Shows in any panel how far the player has come today, and hands out the gifts.
class ConsecutiveAdController {
 public:
  struct Surroundings {
    ConsecutiveAdModel& VideoGifts;
    const IShopUnlockModel& ShopUnlock;
    const IAdService& Ads;
    const LocalizationKeys& Terms;
    Tweens& Tweening;
  };
  using Factory = varnholt::Factory<ConsecutiveAdController(const ConsecutiveAdView& view)>;
  ConsecutiveAdController(const ConsecutiveAdView& view, IDisposer& life, const Surroundings& around);

 private:
  void ShowSteps();
  void ShowProgress();

  ConsecutiveAdView _view;
  const Surroundings& _around;
  SerialDisposable _progress;
};

}  // namespace varnholt
