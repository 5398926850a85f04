#pragma once
#include <functional>

#include "base/reactive/SerialDisposable.h"
#include "engine/tween/Tweens.h"
#include "game/economy/CurrencyPersistence.h"
#include "game/hud/ResourcesHudView.h"
#include "game/screen/texts/LocalizationKeys.h"
#include "game/shop/IShopTrigger.h"
#include "game/shop/IShopUnlockModel.h"

namespace varnholt {

// Counts one currency. What comes in runs up the counter, what is spent is gone. Of what comes flying nothing
// is counted before it arrives.
class CurrencyHudController {
 public:
  struct Surroundings {
    Tweens& Tweening;
    const IShopTrigger& Shop;
    const IShopUnlockModel& ShopUnlock;
    const LocalizationKeys& Texts;
  };
  using Format = std::function<std::string(double amount)>;
  CurrencyHudController(IDisposer& life, const ResourcesHudView& view, const CurrencyPersistence& currency,
                        Format format, ShopCategoryType shelf, const Surroundings& around);

  const ResourcesHudView& View() const { return _view; }
  void AwaitParticles();
  void ReceiveParticle();

 private:
  void CountTo(double amount);
  void Show(double amount);
  void Swell();

  IDisposer& _life;
  ResourcesHudView _view;
  const CurrencyPersistence& _currency;
  const Format _format;
  Tweens& _tweens;
  SerialDisposable _counting, _swelling;
  double _shown = 0;
  bool _awaits = false;
};

}  // namespace varnholt
