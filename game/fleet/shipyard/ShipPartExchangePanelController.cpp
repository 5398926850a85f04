#include "game/fleet/shipyard/ShipPartExchangePanelController.h"

#include "base/reactive/CombineLatest.h"

namespace varnholt {

void ShipPartExchangePanelController::Initialize() {
  _around.Selection.OnSelect().Subscribe(_life, [this] {
    if (!_around.Selection.TargetShip().Value()) return;
    _animation.Set({});
    ShowShips();
    Open();
  });
}

void ShipPartExchangePanelController::InitializeView() {
  CombineUsingAnd(_around.Selection.CanExchange(), _around.Unlock.IsLockedByNotEnoughShips().Negate())
      .Subscribe(_life, [this](bool can) { View().SetCanExchange(can); });
  _around.Selection.CanIncreaseAmount().Subscribe(_life, [this](bool can) { View().SetCanIncrease(can); });
  _around.Selection.ExchangeAmount().Subscribe(_life, [this] { ShowAmount(); });
  View().DecreaseButton().OnClickAsObservable().Subscribe(_life,
                                                          [this] { _around.Selection.AdjustAmount(-1); });
  View().IncreaseButton().OnClickAsObservable().Subscribe(_life,
                                                          [this] { _around.Selection.AdjustAmount(1); });
  View().ExchangeButton().OnClickAsObservable().Subscribe(_life, [this] {
    AnimateExchange();
    _around.Selection.Exchange();
  });
  View().ExchangeButton().OnClickNonInteractableAsObservable().Subscribe(_life, [this] {
    _around.Banner.ShowBanner(_around.Texts.Get(_around.Unlock.IsLockedByNotEnoughShips().Value()
                                                    ? "YouNeedFiveShipsBeforeYouCanTradeParts"
                                                    : "YouNeedMorePartsToPerformAnExchange"));
  });
}

void ShipPartExchangePanelController::ShowShips() {
  View().ExchangeShip.SetShipSpriteVisual(_around.Sprites.GetShipVisual(Source()));
  View().TargetShip.SetShipSpriteVisual(_around.Sprites.GetShipVisual(Target()));
  ShowOwned(Parts(Source()));
  ShowAmount();
}

void ShipPartExchangePanelController::ShowAmount() {
  if (!_around.Selection.TargetShip().Value()) return;
  const std::int32_t amount = _around.Selection.ExchangeAmount().Value();
  View().SetAmount(amount * _around.Rates.GetExchangeRate(Source()), amount);
  View().SetCanDecrease(amount > 1);
  const auto have = static_cast<float>(Parts(Target()));
  ShowProgress(have);
  View().SetPotential((have + static_cast<float>(amount)) / static_cast<float>(Needed()));
}

// Part by part, from what there is now to what there will be.
void ShipPartExchangePanelController::AnimateExchange() {
  constexpr float kSecondsForEach = 0.2f, kLongest = 2;
  const std::int32_t amount = _around.Selection.ExchangeAmount().Value(), given = Parts(Source());
  const auto gained = static_cast<float>(amount), have = static_cast<float>(Parts(Target()));
  const auto lost = static_cast<float>(amount * _around.Rates.GetExchangeRate(Source()));
  View().SetPotential((have + 2 * gained) / static_cast<float>(Needed()));
  View().Sparkle();
  _animation.Set(_around.Tweening.Play(_life))
      ->Append(std::min(kSecondsForEach * gained, kLongest),
               Count(0, 1,
                     [this, given, have, gained, lost](float way) {
                       ShowProgress(have + gained * way);
                       ShowOwned(given - static_cast<std::int32_t>(lost * way));
                     }),
               Ease::Linear);
}

void ShipPartExchangePanelController::ShowOwned(std::int32_t parts) {
  const bool enough = parts >= _around.Rates.GetExchangeRate(Source());
  View().SetOwnedParts(InlineIcons::ShipParts + (" " + ShipyardTexts::PartsOwned(parts, enough)));
}

void ShipPartExchangePanelController::ShowProgress(float parts) {
  View().SetProgress(parts / static_cast<float>(Needed()),
                     ShipyardTexts::XOutOfY(static_cast<std::int32_t>(parts), Needed()));
}

}  // namespace varnholt
