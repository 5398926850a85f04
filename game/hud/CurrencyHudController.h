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

// Shows how much the player has of one currency. Gains run up the counter, expenses show at once. What flies
// to the counter is counted only when it arrives.
class CurrencyHudController {
 public:
  struct Surroundings {
    Tweens& Tweening;
    const IShopTrigger& Shop;
    const IShopUnlockModel& ShopUnlock;
    const LocalizationKeys& Terms;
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
  Tweens& _tweening;
  SerialDisposable _counting, _swelling;
  double _shown = 0;
  bool _awaits = false;
};

}  // namespace varnholt
