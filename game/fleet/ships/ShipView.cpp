#include "game/fleet/ships/ShipView.h"

#include <cmath>

namespace varnholt {

ShipView::ShipView(const ViewLoader& loader, Node& parent)
    : View(loader, "ShipView", parent),
      _number(parent.Children().size()),
      _tweening(loader.Tools().tweening),
      _hull(Part("Hull")),
      _button(Part<ReactiveButton>("ShipButton")),
      _visual(_hull, Part("Trail"), _tweening) {}

void ShipView::ResetView() {
  _leap.Set({});
  _hull.SetScale({1, 1});
  _hull.SetPosition({});
  _visual.TurnInnerGlowOn(false);
  _visual.TurnShinnyEffect(false);
  _visual.RewardFxVisible(false);
  Part("Trail").SetAlpha(0);
}

void ShipView::SetShip(const ShipSprites& ship) {
  _visual.SetShipSpriteVisual(ship);
  const Sprite& hull = ship.Hull(false);
  Node& button = _button.Owner();
  button.SetSize(hull.size);
  button.SetPivot(hull.pivot);
  _hull.SetAnchors(hull.pivot, hull.pivot);
}

// Up and down, and from side to side, no two ships alike. She does not turn: without a graphics card that
// would fray her rigging.
void ShipView::CreateWaveAnimation(IDisposer& owner, float strength) {
  constexpr float kHeave = 1.7f;  // seconds
  const Ref<Tween> wave = _tweening.Play(owner);
  for (const float side : {2.f, -2.f})
    wave->Append(kHeave, MoveTo(_hull, Vec2{side, -5} * strength), Ease::InOutSine)
        .Append(kHeave, MoveTo(_hull, {}), Ease::InOutSine);
  wave->Repeat().JumpTo(std::fmod(static_cast<float>(_number) * 2.3f, 4 * kHeave));
}

void ShipView::PlayBuyEffect() {
  _hull.SetScale({});
  _leap.Set(_tweening.Play(Root().Life()))
      ->Wait(0.2f)
      .Then([this] {
        Part<Particles>("Splash").Burst();
        ThrowConfetti();
      })
      .Append(1, ScaleTo(_hull, {1, 1}), Ease::OutElastic);
}

void ShipView::PlayUpgradeEffect(bool changed) {
  _hull.SetScale({1, 1});
  _leap.Set(_tweening.Play(Root().Life()))->Append(0.3f, PunchScale(_hull, {0.12f, 0.12f}, 2));
  if (changed) ThrowConfetti();
}

void ShipView::ThrowConfetti() {
  for (const char* color : {"ConfettiRed", "ConfettiGold", "ConfettiBlue"}) Part<Particles>(color).Burst();
}

}  // namespace varnholt
