#pragma once
#include "base/time/SyncedCountdownTimer.h"
#include "game/balance/CaptainIapConfig.h"
#include "game/shop/offers/OfferUnlockModelPool.h"

namespace varnholt {

// Something that is sold for money once. The starter pack can be had for two days only, however often the
// game is closed meanwhile; everything else waits as long as the player likes.
class OfferModel {
 public:
  static constexpr std::int64_t kStarterPackSeconds = 48 * 3600;

  struct Surroundings {
    const OfferUnlockModelPool& Unlocks;
    IapPersistence& Purchases;
    const CaptainsPool& Captains;
    const CaptainIapConfig& CaptainsForMoney;
    Scheduler& Clock;
    const IDispatcher& Dispatcher;
  };
  OfferModel(const IapData& product, IDisposer& life, const Surroundings& around);

  const IapData& Product() const { return _product; }
  // Or there without: a captain may come by herself.
  const IReadOnlyReactiveProperty<bool>& IsPurchased() const { return _isPurchased; }
  const IReadOnlyReactiveProperty<bool>& Active() const { return _active; }  // it can be had now
  // 0 unless it ends.
  const IReadOnlyReactiveProperty<std::int64_t>& RemainingSeconds() const { return _remainingSeconds; }

 private:
  bool Ends() const { return _product.IapType == IapType::StarterPack; }
  void CountDown(IDisposer& life, IapPersistence& purchases);

  const IapData& _product;
  const IReadOnlyReactiveProperty<bool> _isUnlocked, _isPurchased;
  const ReactiveProperty<std::int64_t> _remainingSeconds;
  const IReadOnlyReactiveProperty<bool> _active;
  SyncedCountdownTimer _timer;
};

}  // namespace varnholt
