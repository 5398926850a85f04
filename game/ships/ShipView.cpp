/*
 * Shows a ship in the world and moves her: on the waves, when she is bought and when she is
 * upgraded. The last two share _leap, so a new tween takes the place of the one before. The waves
 * belong to the owner passed in, and ResetView does not end them.
 */
#include "game/ships/ShipView.h"

namespace varnholt {

ShipView::ShipView(const ViewLoader& loader, Node& parent)
    : View(loader, "ShipView", parent),
      _tweens(loader.Tools().tweens),
      _hull(Part("Hull")),
      _button(Part<ReactiveButton>("ShipButton")),
      _visual(_hull, Part("Trail"), _tweens) {}

void ShipView::ResetView() {
  // The leap has to end first, or it would go on scaling the hull after the reset.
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

// Up and down, and from side to side. She does not turn: without a graphics card that would fray her rigging.
void ShipView::CreateWaveAnimation(IDisposer& owner, float strength) {
  // With a strength of 1 she goes to (2, -5), back, to (-2, -5) and back, 6.8 seconds for the
  // round.
  _tweens.Play(owner)
      ->Append(1.7f, MoveTo(_hull, {2 * strength, -5 * strength}), Ease::InOutSine)
      .Append(1.7f, MoveTo(_hull, {0, 0}), Ease::InOutSine)
      .Append(1.7f, MoveTo(_hull, {-2 * strength, -5 * strength}), Ease::InOutSine)
      .Append(1.7f, MoveTo(_hull, {0, 0}), Ease::InOutSine)
      .Repeat();
}

void ShipView::PlayBuyEffect() {
  _hull.SetScale({});
  const Ref<Tween> tween = _tweens.Play(Root().Life());
  tween->Wait(0.2f)
      .Then([this] {
        Part<Particles>("Splash").Burst();
        ThrowConfetti();
      })
      .Append(1, ScaleTo(_hull, {1, 1}), Ease::OutElastic);
  _leap.Set(tween);
}

void ShipView::PlayUpgradeEffect(bool changed) {
  // If the growth from PlayBuyEffect is still under way, this tween replaces it, so she is brought
  // to full size before the punch.
  _hull.SetScale({1, 1});
  const Ref<Tween> tween = _tweens.Play(Root().Life());
  tween->Append(0.3f, PunchScale(_hull, {0.12f, 0.12f}, 2));
  _leap.Set(tween);
  if (changed) ThrowConfetti();
}

void ShipView::ThrowConfetti() {
  for (const char* color : {"ConfettiRed", "ConfettiGold", "ConfettiBlue"}) Part<Particles>(color).Burst();
}

}  // namespace varnholt
