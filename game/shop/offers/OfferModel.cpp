#include "game/shop/offers/OfferModel.h"

#include "base/reactive/CombineLatest.h"

namespace varnholt {
namespace {

IReadOnlyReactiveProperty<bool> IsThere(const IapData& product, IDisposer& life,
                                        const OfferModel::Surroundings& around) {
  const IReadOnlyReactiveProperty<bool>& isPurchased = around.Purchases.GetIsPurchased(product.IapId);
  if (product.IapType != IapType::Captain) return isPurchased;
  const std::int32_t captain = around.CaptainsForMoney.GetBundle(product.IapId).CaptainId;
  return ToProperty(CombineLatest(isPurchased, around.Captains.GetCaptain(captain).Stars(),
                                  [](bool bought, std::int32_t stars) { return bought || stars > 0; }),
                    life);
}

}  // namespace

OfferModel::OfferModel(const IapData& product, IDisposer& life, const Surroundings& around)
    : _product(product),
      _isUnlocked(around.Unlocks.IsUnlocked(product.IapType)),
      _isPurchased(IsThere(product, life, around)),
      _active(ToProperty(CombineLatest(_isUnlocked, _isPurchased, _remainingSeconds,
                                       [ends = Ends()](bool isUnlocked, bool isPurchased, std::int64_t left) {
                                         return isUnlocked && !isPurchased && (!ends || left > 0);
                                       }),
                         life)),
      _timer(around.Clock, around.Dispatcher, life) {
  if (Ends()) CountDown(life, around.Purchases);
}

void OfferModel::CountDown(IDisposer& life, IapPersistence& purchases) {
  _isUnlocked.IfTrue().Subscribe(life,
                                 [&purchases, id = _product.IapId] { purchases.SetOfferUnlockedTime(id); });
  purchases.GetUnlockedTime(_product.IapId).Subscribe(life, [this](const std::optional<DateTime>& since) {
    if (since) _timer.StartFromNow(*since + TimeSpan::FromSeconds(kStarterPackSeconds));
  });
  _timer.SecondsLeft().Subscribe(life, [this](std::int64_t seconds) { _remainingSeconds.Set(seconds); });
}

}  // namespace varnholt
