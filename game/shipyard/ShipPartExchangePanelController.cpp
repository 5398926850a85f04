/*
 * Runs the panel in which parts of one ship are exchanged for parts of another. A selection that
 * has a target fills the panel and opens it; after that, changes of the amount refresh the numbers
 * and the bar. The selection model holds the choice and carries out the exchange, while this class
 * reads from it and animates the result. Source and target are read afresh at each use, so the
 * drawing methods need a target to be set.
 */
#include "game/shipyard/ShipPartExchangePanelController.h"

#include "base/reactive/CombineLatest.h"

namespace varnholt {

ShipPartExchangePanelController::ShipPartExchangePanelController(
    IDisposer& life, const Lazy<ShipPartExchangePanelView>& view, const PanelFramework& framework,
    ShipPartExchangeSelectionModel& selection, const ShipPartExchangeData& data,
    const ShipPartExchangeUnlockModel& unlock, ShipPartsPersistence& parts, const ShipsData& ships,
    const ShipSpritesConfig& sprites, TextBannerService& banner, const LocalizationKeys& texts,
    Tweens& tweens)
    : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop),
      _selection(selection),
      _data(data),
      _unlock(unlock),
      _parts(parts),
      _ships(ships),
      _sprites(sprites),
      _banner(banner),
      _texts(texts),
      _tweens(tweens) {}

void ShipPartExchangePanelController::Initialize() {
  _selection.OnSelect().Subscribe(_life, [this] {
    if (!_selection.TargetShip().Value()) return;
    // An animation left over from the last exchange would write its numbers over those of the ship
    // just selected.
    _animation.Set({});
    ShowShips();
    Open();
  });
}

void ShipPartExchangePanelController::InitializeView() {
  CombineUsingAnd(_selection.CanExchange(), _unlock.IsLockedByNotEnoughShips().Negate())
      .Subscribe(_life, [this](bool can) { View().SetCanExchange(can); });
  _selection.CanIncreaseAmount().Subscribe(_life, [this](bool can) { View().SetCanIncrease(can); });
  _selection.ExchangeAmount().Subscribe(_life, [this] { ShowAmount(); });
  View().DecreaseButton().OnClickAsObservable().Subscribe(_life, [this] { _selection.AdjustAmount(-1); });
  View().IncreaseButton().OnClickAsObservable().Subscribe(_life, [this] { _selection.AdjustAmount(1); });
  View().ExchangeButton().OnClickAsObservable().Subscribe(_life, [this] {
    // The animation reads the amount and both stocks as its starting point, so it has to come
    // before Exchange changes them.
    AnimateExchange();
    _selection.Exchange();
  });
  View().ExchangeButton().OnClickNonInteractableAsObservable().Subscribe(_life, [this] {
    // When both reasons apply, the missing ships are named rather than the missing parts.
    _banner.ShowBanner(_texts.Get(_unlock.IsLockedByNotEnoughShips().Value()
                                      ? "YouNeedFiveShipsBeforeYouCanTradeParts"
                                      : "YouNeedMorePartsToPerformAnExchange"));
  });
}

void ShipPartExchangePanelController::ShowShips() {
  View().ExchangeShip.SetShipSpriteVisual(_sprites.GetShipVisual(Source()));
  View().TargetShip.SetShipSpriteVisual(_sprites.GetShipVisual(Target()));
  ShowOwned(Parts(Source()));
  ShowAmount();
}

void ShipPartExchangePanelController::ShowAmount() {
  // Changes of the amount lead here too, without the check in Initialize, and Target needs a
  // value.
  if (!_selection.TargetShip().Value()) return;
  const std::int32_t amount = _selection.ExchangeAmount().Value();
  // At a rate of 5, an amount of 3 costs 15 parts and brings 3. With 10 of 20 needed parts in
  // stock, the bar stands at 0.5 and its potential at 0.65.
  View().SetAmount(amount * _data.GetExchangeRate(Source()), amount);
  View().SetCanDecrease(amount > 1);
  const auto have = static_cast<float>(Parts(Target()));
  ShowProgress(have);
  View().SetPotential((have + static_cast<float>(amount)) / static_cast<float>(Needed()));
}

// Part by part, from what there is now to what there will be.
void ShipPartExchangePanelController::AnimateExchange() {
  constexpr float kSecondsForEach = 0.2f, kLongest = 2;
  const std::int32_t amount = _selection.ExchangeAmount().Value(), given = Parts(Source());
  const auto gained = static_cast<float>(amount), have = static_cast<float>(Parts(Target()));
  const auto lost = static_cast<float>(amount * _data.GetExchangeRate(Source()));
  // The gain will soon count as owned, so the potential moves one more gain ahead: 10 owned and 3
  // gained make 13, and the same exchange again would make 16.
  View().SetPotential((have + 2 * gained) / static_cast<float>(Needed()));
  View().Sparkle();
  // Three parts take 0.6 seconds; from ten parts on it stays at 2.
  _animation.Set(_tweens.Play(_life))
      ->Append(std::min(kSecondsForEach * gained, kLongest),
               Count(0, 1,
                     [this, given, have, gained, lost](float way) {
                       // The starting numbers are captured by value, since the stocks change while
                       // this runs. Halfway through a loss of 15, the cast takes off 7.
                       ShowProgress(have + gained * way);
                       ShowOwned(given - static_cast<std::int32_t>(lost * way));
                     }),
               Ease::Linear);
}

void ShipPartExchangePanelController::ShowOwned(std::int32_t parts) {
  // Enough for one exchanged part, whatever amount is chosen.
  const bool enough = parts >= _data.GetExchangeRate(Source());
  View().SetOwnedParts(InlineIcons::ShipParts + (" " + LocalizationKeys::PartsOwned(parts, enough)));
}

void ShipPartExchangePanelController::ShowProgress(float parts) {
  // The bar moves smoothly while the text drops the fraction: 12.6 of 20 fills 0.63 and reads as
  // 12.
  View().SetProgress(parts / static_cast<float>(Needed()),
                     LocalizationKeys::XOutOfY(static_cast<std::int32_t>(parts), Needed()));
}

}  // namespace varnholt
