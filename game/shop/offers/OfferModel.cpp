#include "game/shop/offers/OfferModel.h"

#include "base/reactive/CombineLatest.h"

namespace varnholt {
namespace {

IReadOnlyReactiveProperty<bool> IsBoughtOrThere(const Offer& offer, OfferKind::Condition isThere,
                                                IDisposer& life) {
  const IReadOnlyReactiveProperty<bool>& isBought =
      offer.Sources.Purchases.GetIsPurchased(offer.Product.IapId);
  if (!isThere) return isBought;
  return ToProperty(CombineLatest(isBought, isThere(offer), std::logical_or<>()), life);
}

}  // namespace

OfferModel::OfferModel(const IapData& product, IDisposer& life, const Surroundings& around)
    : _offer{product, around.Sources},
      _kind(OfferKind::Of(product.IapType)),
      _isUnlocked(ToProperty(_kind.IsUnlocked(_offer), life)),
      _isPurchased(IsBoughtOrThere(_offer, _kind.IsThere, life)),
      _active(ToProperty(
          CombineLatest(_isUnlocked, _isPurchased, _remainingSeconds,
                        [ends = _kind.Seconds > 0](bool isUnlocked, bool isPurchased, std::int64_t left) {
                          return isUnlocked && !isPurchased && (!ends || left > 0);
                        }),
          life)),
      _timer(around.Time, around.Dispatcher, life) {
  if (_kind.Seconds > 0) CountDown(life, around.Sources.Purchases);
}

void OfferModel::CountDown(IDisposer& life, IapPersistence& purchases) {
  const std::int32_t id = Product().IapId;
  _isUnlocked.IfTrue().Subscribe(life, [&purchases, id] { purchases.SetOfferUnlockedTime(id); });
  purchases.GetUnlockedTime(id).Subscribe(life, [this](const std::optional<DateTime>& since) {
    if (since) _timer.StartFromNow(*since + TimeSpan::FromSeconds(_kind.Seconds));
  });
  _timer.SecondsLeft().Subscribe(life, [this](std::int64_t seconds) { _remainingSeconds.Set(seconds); });
}

}  // namespace varnholt
