#include "game/shop/offers/OfferUnlockModelPool.h"

namespace varnholt {

OfferUnlockModelPool::OfferUnlockModelPool(IDisposer& life, const Surroundings& around) {
  constexpr std::int32_t kDocks = 5;
  const auto isPositive = [](auto count) { return count > 0; };
  const auto offer = [&](IapType type, const Observable<bool>& isUnlocked) {
    _isUnlocked.emplace(type, ToProperty(isUnlocked, life));
  };
  const auto isPurchased = [&](IapType type) -> const Observable<bool>& {
    return around.Purchases.GetIsPurchased(around.Products.GetIapId(type));
  };
  offer(IapType::PermanentDoubleBoost,
        around.Docks.DocksCount().Select([](std::int32_t docks) { return docks >= kDocks; }));
  offer(IapType::NoAds, around.Statistics.AdsWatched().Select(isPositive));
  offer(IapType::ExtendIdleCash1, around.Tutorial.IdleCashPanelClosedAtLeastOnce());
  offer(IapType::ExtendIdleCash2, isPurchased(IapType::ExtendIdleCash1));
  offer(IapType::ExtendIdleCash3, isPurchased(IapType::ExtendIdleCash2));
  offer(IapType::StarterPack, around.Tutorial.ShopOpenedAtLeastOnce());
  offer(IapType::Captain, around.Captains.HiredCaptainModels().ObserveCountChanged(true).Select(isPositive));
}

const IReadOnlyReactiveProperty<bool>& OfferUnlockModelPool::IsUnlocked(IapType offer) const {
  const auto found = _isUnlocked.find(offer);
  if (found == _isUnlocked.end())
    throw std::out_of_range("Nothing says when this is offered: " +
                            std::to_string(static_cast<std::int32_t>(offer)));
  return found->second;
}

}  // namespace varnholt
