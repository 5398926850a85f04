/*
 * Runs the panel where parts of one ship type are traded for parts of another. A selection that
 * has a target fills the panel and opens it. The amount buttons change only the selection model,
 * whose properties then redraw the numbers and the buttons. An exchange is animated from the
 * counts before it, while the model moves the parts at once.
 */
#include "game/fleet/shipyard/ShipPartExchangePanelController.h"

#include "base/reactive/CombineLatest.h"

namespace varnholt {

void ShipPartExchangePanelController::Initialize() {
  _around.Exchange.OnSelect().Subscribe(_life, [this] {
    if (!_around.Exchange.TargetShip().Value()) return;
    // The steps of a running count ask for Source() and Target() anew, so they would draw the old
    // numbers against the new ships; it has to end before those are shown.
    _animation.Set({});
    ShowShips();
    Open();
  });
}

void ShipPartExchangePanelController::InitializeView() {
  CombineUsingAnd(_around.Exchange.CanExchange(), _around.ExchangeUnlock.IsLockedByNotEnoughShips().Negate())
      .Subscribe(_life, [this](bool can) { View().SetCanExchange(can); });
  _around.Exchange.CanIncreaseAmount().Subscribe(_life, [this](bool can) { View().SetCanIncrease(can); });
  _around.Exchange.ExchangeAmount().Subscribe(_life, [this] { ShowAmount(); });
  View().DecreaseButton().OnClickAsObservable().Subscribe(_life,
                                                          [this] { _around.Exchange.AdjustAmount(-1); });
  View().IncreaseButton().OnClickAsObservable().Subscribe(_life,
                                                          [this] { _around.Exchange.AdjustAmount(1); });
  View().ExchangeButton().OnClickAsObservable().Subscribe(_life, [this] {
    // Must come before Exchange(), because it reads the part counts as they were before the trade.
    AnimateExchange();
    _around.Exchange.Exchange();
  });
  View().ExchangeButton().OnClickNonInteractableAsObservable().Subscribe(_life, [this] {
    // Too small a fleet is named first; missing parts are given as the reason only when there are
    // ships enough.
    _around.Banners.ShowBanner(_around.Texts.Get(_around.ExchangeUnlock.IsLockedByNotEnoughShips().Value()
                                                     ? "YouNeedFiveShipsBeforeYouCanTradeParts"
                                                     : "YouNeedMorePartsToPerformAnExchange"));
  });
}

void ShipPartExchangePanelController::ShowShips() {
  View().ExchangeShip.SetShipSpriteVisual(_around.ShipSprites.GetShipVisual(Source()));
  View().TargetShip.SetShipSpriteVisual(_around.ShipSprites.GetShipVisual(Target()));
  ShowOwned(Parts(Source()));
  ShowAmount();
}

void ShipPartExchangePanelController::ShowAmount() {
  // Selecting a ship without a target sets the amount to 0, which leads here while Target() has no
  // value to give.
  if (!_around.Exchange.TargetShip().Value()) return;
  const std::int32_t amount = _around.Exchange.ExchangeAmount().Value();
  // At a rate of 5, an amount of 3 shows 15 parts lost and 3 gained.
  View().SetAmount(amount * _around.ExchangeTable.GetExchangeRate(Source()), amount);
  View().SetCanDecrease(amount > 1);
  const auto have = static_cast<float>(Parts(Target()));
  ShowProgress(have);
  View().SetPotential((have + static_cast<float>(amount)) / static_cast<float>(Needed()));
}

// Part by part, from what there is now to what there will be.
void ShipPartExchangePanelController::AnimateExchange() {
  // Three parts take 0.6 seconds; from ten parts on it stays at 2.
  constexpr float kSecondsForEach = 0.2f, kLongest = 2;
  const std::int32_t amount = _around.Exchange.ExchangeAmount().Value(), given = Parts(Source());
  const auto gained = static_cast<float>(amount), have = static_cast<float>(Parts(Target()));
  const auto lost = static_cast<float>(amount * _around.ExchangeTable.GetExchangeRate(Source()));
  // The amount stays chosen after the trade, so this bar already counts the next one: 4 parts
  // owned, 3 gained and 20 needed give 10/20.
  View().SetPotential((have + 2 * gained) / static_cast<float>(Needed()));
  View().Sparkle();
  _animation.Set(_around.Tweening.Play(_life))
      ->Append(std::min(kSecondsForEach * gained, kLongest),
               Count(0, 1,
                     [this, given, have, gained, lost](float way) {
                       // Counts from the captured numbers, since the model holds the new ones by
                       // now. With 17 given from and 15 lost, halfway shows 17 - 7 = 10.
                       ShowProgress(have + gained * way);
                       ShowOwned(given - static_cast<std::int32_t>(lost * way));
                     }),
               Ease::Linear);
}

void ShipPartExchangePanelController::ShowOwned(std::int32_t parts) {
  const bool enough = parts >= _around.ExchangeTable.GetExchangeRate(Source());
  View().SetOwnedParts(InlineIcons::ShipParts + (" " + ShipyardTexts::PartsOwned(parts, enough)));
}

void ShipPartExchangePanelController::ShowProgress(float parts) {
  // The bar moves smoothly while the text is cut to whole parts: 6.5 of 20 fills 0.325 and reads
  // as 6.
  View().SetProgress(parts / static_cast<float>(Needed()),
                     ShipyardTexts::XOutOfY(static_cast<std::int32_t>(parts), Needed()));
}

}  // namespace varnholt
