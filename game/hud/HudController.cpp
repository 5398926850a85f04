#include "game/hud/HudController.h"

#include <cmath>
#include <stdexcept>

#include "engine/math/Scatter.h"
#include "game/settings/SettingsPanelView.h"
#include "game/texts/UpdateOnCurrentLanguage.h"

namespace varnholt {
namespace {

constexpr float kCountSeconds = 0.5f;

}  // namespace

void HudController::Initialize() {
  _view.Settings().OnClickAsObservable().Subscribe(_life,
                                                   [this] { _around.Panels.OpenPanel<SettingsPanelView>(); });
  _around.Hud.HudState().Subscribe(_life, [this](const HudState& state) {
    _view.SetSettingsButtonVisible(state.Settings);
    _counters.SetState(state.Cash);
  });

  ShowCash(_around.Cash.Amount().Value());
  _around.Cash.Amount().Skip(1).Subscribe(_life, [this](double amount) { CountTo(amount); });
  UpdateOnCurrentLanguage(_around.IdleCash.IdleCashPerSecond(), _around.Texts)
      .Subscribe(_life, [this](double cash) {
        _counters.IdleCash().SetVisible(cash > 0);
        _counters.IdleCash().SetCashText(_around.Texts.PerSecond(cash));
      });
  UpdateOnCurrentLanguage(_around.Boosts.BoostFactor(), _around.Texts)
      .Subscribe(_life, [this](double factor) {
        for (ResourcesHudView* counter : {&_counters.Cash(), &_counters.IdleCash()})
          counter->SetMultiplier(factor, _around.Texts.XTimes(factor));
      });
  _around.Particles.OnTriggered().Subscribe(_life, [this](CurrencyType currency) { PlayFor(currency); });
}

void HudController::ShowCash(double amount) {
  _shown = amount;
  _counters.Cash().SetCashText(NumberFormatter::MinifyFormat(amount));
}

// What comes in runs up the counter; what is spent is gone.
void HudController::CountTo(double amount) {
  _counting.Set({});
  if (amount <= _shown) return ShowCash(amount);
  Swell();
  _counting.Set(_around.Tweening.Play(_life))
      ->Append(kCountSeconds, Count(0, 1, [this, from = _shown, amount](float way) {
                 ShowCash(way < 1 ? std::floor(from + (amount - from) * way) : amount);
               }));
}

void HudController::Swell() {
  if (_swelling.Running()) return;  // the fleet comes home all the time
  _swelling.Set(_around.Tweening.Play(_life))
      ->Append(0.25f, PunchScale(_counters.Cash().Icon(), {0.16f, 0.16f}, 1));
}

// The coins spread over the middle of the screen, then each finds its way to the chest.
void HudController::PlayFor(CurrencyType currencyType) {
  if (currencyType != CurrencyType::Gold)
    throw std::out_of_range("No particles set up in CurrencyParticleEffectView for currency type: " +
                            EnumHelper<CurrencyType>::NameOf(currencyType));
  _flight.Reset();
  Node& coins = _counters.Coins();
  const Vec2 chest = coins.ToCanvas().Inverse()(_counters.Cash().Icon().ToCanvas().at);
  float number = 0;
  for (const auto& coin : coins.Children()) {
    const float way = 90 + number * 14;
    coin->SetPosition({});
    coin->SetScale({0.5f, 0.5f});
    coin->SetVisible(true);
    _around.Tweening.Play(_flight)
        ->Append(0.35f, MoveTo(*coin, Scatter(number) * way))
        .Join(0.35f, ScaleTo(*coin, {1, 1}), Ease::OutBack)
        .Wait(number * 0.03f)
        .Append(0.45f, MoveTo(*coin, chest), Ease::InQuad)
        .Join(0.45f, ScaleTo(*coin, {0.7f, 0.7f}), Ease::InQuad)
        .OnComplete([this, &coin = *coin] {
          coin.SetVisible(false);
          Swell();
        });
    ++number;
  }
}

}  // namespace varnholt
