#include "game/shop/offers/IdleCashPanelOfferController.h"

#include "base/random/Random.h"

namespace varnholt {

void IdleCashPanelOfferController::Initialize() {
  _around.Panels.IsPanelOpened<IdleCashPanelView>().Subscribe(_life, [this](bool isOpen) {
    _open.Reset();
    if (!isOpen) return;
    // This opens the offers of longer trips, which are of use only to ships that sail by themselves.
    if (_around.Production.BaseProduction().Value() > 0)
      _around.Tutorial.IdleCashPanelClosedAtLeastOnce().Set(true);
    OfferLongerTime();
    OfferDoubleGold();
    _around.Store.IsInitialized().Subscribe(_open, [this](bool canBuy) {
      _oneMore.reset();
      if (canBuy) OfferOneMore();
    });
  });
}

void IdleCashPanelOfferController::OfferLongerTime() {
  static constexpr std::array kExtensions{IapType::ExtendIdleCash1, IapType::ExtendIdleCash2,
                                          IapType::ExtendIdleCash3};
  const auto next = [this] {
    return std::ranges::find_if(kExtensions, [this](IapType extension) {
      return !_around.Offers.GetOffer(extension).IsPurchased().Value();
    });
  };
  _around.MaxIdleTime.MaxIdleTime().Subscribe(_open, [this, next] {
    const auto extension = next();
    _view->SetAllOffersBought(extension == kExtensions.end());
    if (extension == kExtensions.end()) return;
    const OfferModel& offer = _around.Offers.GetOffer(*extension);
    _view->SetExtensionOffer(offer.Look().BubbleSprite, offer.WelcomeBack());
  });
  _view->ExtensionOfferButton().OnClickAsObservable().Subscribe(
      _open, [this, next] { _around.OfferPanel.ShowPopup(_around.Offers.GetOffer(*next())); });
}

void IdleCashPanelOfferController::OfferDoubleGold() {
  const OfferModel& offer = _around.Offers.GetOffer(IapType::PermanentDoubleBoost);
  CombineAsUnit(offer.Active(), offer.IsPurchased()).Subscribe(_open, [this, &offer] {
    _view->SetPermanentBoost(offer.Active().Value(), offer.IsPurchased().Value());
  });
  _view->PermanentBoostBubble().OnClickAsObservable().Subscribe(
      _open, [this, &offer] { _around.OfferPanel.ShowPopup(offer); });
}

// Longer trips aren't among them: they have a place of their own in the panel.
void IdleCashPanelOfferController::OfferOneMore() {
  std::vector<const OfferModel*> offers;
  for (const IapType type : {IapType::PermanentDoubleBoost, IapType::NoAds})
    if (const OfferModel& offer = _around.Offers.GetOffer(type); offer.Active().Value())
      offers.push_back(&offer);
  const auto picked = Random(offers, _around.Luck);
  if (!picked) return;
  const OfferModel& offer = **picked;
  _oneMore = std::make_unique<IdleCashOfferView>(_around.Loader, _view->OfferPlace());
  _oneMore->SetIcon(_around.Loader.Tools().sprites.Find(offer.Look().BubbleSprite));
  _oneMore->SetDescription(offer.WelcomeBack());
  // Some offers name the gold, and there is more of it after another absence or longer trips.
  _around.IdleCash.TriggerPanelOpen().Subscribe(
      _oneMore->Root().Life(), [this, &offer] { _oneMore->SetDescription(offer.WelcomeBack()); });
  _oneMore->Button().OnClickAsObservable().Subscribe(_open,
                                                     [this, &offer] { _around.OfferPanel.ShowPopup(offer); });
  offer.Active().Skip(1).IfFalse().Subscribe(_open, [this] { _oneMore.reset(); });
}

}  // namespace varnholt
