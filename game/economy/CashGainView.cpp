#include "game/economy/CashGainView.h"

#include <fmt/format.h>

#include "engine/text/Text.h"
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

CashGainView::CashGainView(const ViewLoader& loader, Node& parent)
    : View(loader, "CashGainView", parent), _amount(Part("Amount")), _start(_amount.Position()) {}

void CashGainView::ResetView() {
  if (_animation) _animation->Dispose();
  _amount.SetPosition(_start);
  _amount.SetAlpha(0);
}

void CashGainView::SetCash(double cash, double boostFactor) {
  Part<Text>("Cash").SetText(LocalizationKeys::Cash(cash));
  SetMultiplier(boostFactor);
}

void CashGainView::SetDamage(double damage, double boostFactor) {
  Part<Text>("Cash").SetText("<color=#E1543F>-" + NumberFormatter::MinifyFormat(damage) + "</color>");
  SetMultiplier(boostFactor);
}

void CashGainView::SetMultiplier(double multiplier) {
  Part("Multiplier").SetVisible(multiplier > 1);
  Part<Text>("Multiplier").SetText(fmt::format("x{}", multiplier));
}

void CashGainView::CreateCashPopUpAnimation(IDisposer& life, Tweens& tweens,
                                            std::function<void()> onComplete) {
  ResetView();
  _animation = tweens.Play(life);
  _animation->Append(1.5f, MoveTo(_amount, _start + Vec2{0, 40}), Ease::OutExpo)
      .Join(0.5f, FadeTo(_amount, 1), Ease::OutExpo)
      .Wait(0.3f)
      .Append(0.3f, FadeTo(_amount, 0))
      .OnComplete(std::move(onComplete));
}

}  // namespace varnholt
