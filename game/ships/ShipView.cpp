#include "game/ships/ShipView.h"

namespace varnholt {

ShipView::ShipView(const ViewLoader& loader, Node& parent)
    : View(loader, "ShipView", parent),
      _tweens(loader.Tools().tweens),
      _hull(Part("Hull")),
      _button(Part<ReactiveButton>("ShipButton")),
      _visual(_hull, Part("Trail"), _tweens) {
  Node& finger = Part("Finger");
  _tweens.Play(finger.Life())
      ->Append(0.5f, MoveTo(finger, finger.Position() + Vec2{10, 22}), Ease::InOutSine)
      .ThereAndBack();
}

void ShipView::ResetView() {
  _arrival.Set({});
  _hull.SetScale({1, 1});
  _hull.SetPosition({});
  _hull.SetRotation(0);
  _visual.TurnInnerGlowOn(false);
  _visual.TurnShinnyEffect(false);
  _visual.RewardFxVisible(false);
  Part("Trail").SetAlpha(0);
  SetFingerVisible(false);
}

void ShipView::SetShip(const ShipSprites& ship) {
  _visual.SetShipSpriteVisual(ship);
  const Sprite& hull = ship.Hull(false);
  Node& button = _button.Owner();
  button.SetSize(hull.size);
  button.SetPivot(hull.pivot);
  _hull.SetAnchors(hull.pivot, hull.pivot);
}

void ShipView::CreateWaveAnimation(IDisposer& owner, float strength) {
  _tweens.Play(owner)
      ->Append(1, MoveTo(_hull, {0, -4 * strength}), Ease::InOutSine)
      .Append(1, MoveTo(_hull, {}), Ease::InOutSine)
      .Insert(0, 0.5f, TurnTo(_hull, -strength), Ease::OutSine)
      .Insert(0.5f, 0.5f, TurnTo(_hull, 0), Ease::InSine)
      .Insert(1, 0.5f, TurnTo(_hull, strength), Ease::OutSine)
      .Insert(1.5f, 0.5f, TurnTo(_hull, 0), Ease::InSine)
      .Speed(0.6f)
      .Repeat();
}

void ShipView::PlayBuyEffect() {
  _hull.SetScale({});
  const Ref<Tween> tween = _tweens.Play(Root().Life());
  tween->Wait(0.2f)
      .Then([this] {
        for (const char* part : {"Splash", "ConfettiRed", "ConfettiGold", "ConfettiBlue"})
          Part<Particles>(part).Burst();
      })
      .Append(1, ScaleTo(_hull, {1, 1}), Ease::OutElastic);
  _arrival.Set(tween);
}

}  // namespace varnholt
