#pragma once
#include "base/reactive/CombineLatest.h"
#include "game/economy/boosts/BoostPool.h"
#include "game/hud/CountersView.h"
#include "game/screen/texts/LocalizationKeys.h"
#include "game/shop/IShopTrigger.h"
#include "game/shop/IShopUnlockModel.h"

namespace varnholt {

// Shows what all boosts together bring, and leads to those that the shop sells.
class BoostsBubbleController final : public IInitializable {
 public:
  BoostsBubbleController(IDisposer& life, CountersView& counters, const BoostPool& boosts,
                         const IShopUnlockModel& shopUnlock, const IShopTrigger& shop)
      : _life(life), _counters(counters), _boosts(boosts), _shopUnlock(shopUnlock), _shop(shop) {}
  void Initialize() override {
    _shopUnlock.IsUnlocked().Subscribe(_life,
                                       [this](bool unlocked) { _counters.SetBoostsBubbleVisible(unlocked); });
    _boosts.BoostFactor().Subscribe(_life, [this](double factor) { _counters.Boost.SetMultiplier(factor); });
    CombineLatest(_boosts.BoostFactor(), _boosts.SmallestTimeRemaining(), &TextFor)
        .Subscribe(_life, [this](const std::string& text) { _counters.Boost.SetText(text); });
    _counters.Boost.BubbleButton().OnClickAsObservable().Subscribe(
        _life, [this] { _shop.OpenShopSubject().OnNext(ShopCategoryType::Boosts); });
  }

 private:
  static std::string TextFor(double factor, std::int64_t secondsLeft) {
    const std::string text = LocalizationKeys::TimesX(factor);
    if (secondsLeft == 0) return text;
    return text + " " +
           (secondsLeft == TimedBoostModel::kForever
                ? InlineIcons::Forever
                : TimeFormatter::ConvertTimeToString(secondsLeft, TimeFormatter::d, TimeFormatter::s, 2,
                                                     false));
  }

  IDisposer& _life;
  CountersView& _counters;
  const BoostPool& _boosts;
  const IShopUnlockModel& _shopUnlock;
  const IShopTrigger& _shop;
};

}  // namespace varnholt
