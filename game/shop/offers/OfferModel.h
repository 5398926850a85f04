#pragma once
#include "base/time/SyncedCountdownTimer.h"
#include "game/shop/offers/OfferKind.h"
#include "game/shop/offers/OfferSources.h"

namespace varnholt {

// Something that is sold for money once. The starter pack can be had for two days only, however often the
// game is closed meanwhile; everything else waits as long as the player likes.
class OfferModel {
 public:
  struct Surroundings {
    const OfferSources& Sources;
    Scheduler& Time;
    const IDispatcher& Dispatcher;
  };
  OfferModel(const IapData& product, IDisposer& life, const Surroundings& around);

  const IapData& Product() const { return _offer.Product; }
  const IReadOnlyReactiveProperty<bool>& IsPurchased() const { return _isPurchased; }  // or got elsewhere
  const IReadOnlyReactiveProperty<bool>& Active() const { return _active; }            // it can be had now
  // 0 unless it ends.
  const IReadOnlyReactiveProperty<std::int64_t>& RemainingSeconds() const { return _remainingSeconds; }

  OfferLook Look() const { return _kind.Look(_offer); }
  // The words of its kind; empty where that has none.
  std::string Promise() const { return Say(_kind.Promise); }
  std::string Description() const { return Say(_kind.Description); }
  std::string WelcomeBack() const { return Say(_kind.WelcomeBack); }

 private:
  std::string Say(OfferKind::Words words) const { return words ? words(_offer) : std::string(); }
  void CountDown(IDisposer& life, IapPersistence& purchases);

  const Offer _offer;
  const OfferKind& _kind;
  const IReadOnlyReactiveProperty<bool> _isUnlocked, _isPurchased;
  const ReactiveProperty<std::int64_t> _remainingSeconds;
  const IReadOnlyReactiveProperty<bool> _active;
  SyncedCountdownTimer _timer;
};

}  // namespace varnholt
