#include "game/hud/CurrencyHudController.h"

#include <cmath>

namespace varnholt {

CurrencyHudController::CurrencyHudController(IDisposer& life, const ResourcesHudView& view,
                                             const CurrencyPersistence& currency, Format format,
                                             ShopCategoryType shelf, const Surroundings& around)
    : _life(life), _view(view), _currency(currency), _format(std::move(format)), _tweening(around.Tweening) {
  _shown = currency.Amount().Value();
  around.Terms.Language().Subscribe(life, [this] { Show(_shown); });
  currency.Amount().Skip(1).Subscribe(life, [this](double amount) { CountTo(amount); });
  _view.GoToShopButton().OnClickAsObservable().Subscribe(
      life, [&shop = around.Shop, shelf] { shop.OpenShopSubject().OnNext(shelf); });
  around.ShopUnlock.IsUnlocked().Subscribe(
      life, [this](bool unlocked) { _view.SetGoToShopButtonVisible(unlocked); });
}

void CurrencyHudController::Show(double amount) {
  _shown = amount;
  _view.SetCashText(_format(amount));
}

void CurrencyHudController::CountTo(double amount) {
  constexpr float kSeconds = 0.5f;
  if (_awaits && amount > _shown) return;
  _counting.Set({});
  if (amount <= _shown) return Show(amount);
  Swell();
  _counting.Set(_tweening.Play(_life))
      ->Append(kSeconds, Count(0, 1, [this, from = _shown, amount](float way) {
                 Show(way < 1 ? std::floor(from + (amount - from) * way) : amount);
               }));
}

void CurrencyHudController::Swell() {
  if (_swelling.Running()) return;  // ships bring gold all the time
  _swelling.Set(_tweening.Play(_life))->Append(0.25f, PunchScale(_view.Icon(), {0.16f, 0.16f}, 1));
}

void CurrencyHudController::AwaitParticles() {
  _awaits = true;
  _counting.Set({});
}

void CurrencyHudController::ReceiveParticle() {
  if (std::exchange(_awaits, false)) CountTo(_currency.Amount().Value());
  Swell();
}

}  // namespace varnholt
