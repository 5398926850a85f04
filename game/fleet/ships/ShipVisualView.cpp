#include "game/fleet/ships/ShipVisualView.h"

#include <algorithm>

namespace varnholt {
namespace {

constexpr float kDimmest = 0.5f;  // the light around a ship comes and goes
// The wake was drawn for the smallest ship; the tallest one leaves the largest.
constexpr float kLowest = 200, kTallest = 480, kLargestWake = 2;

float WakeSize(const ShipSprites& ship) {
  const float share = std::clamp((ship.Hull(false).size.y - kLowest) / (kTallest - kLowest), 0.f, 1.f);
  return 1 + share * (kLargestWake - 1);
}

}  // namespace

void ShipVisualView::SetShipSpriteVisual(const ShipSprites& ship) {
  _sprites = &ship;
  _ship.Show(ship);
}

// To face the other way she turns in two steps: in one it would look like a flip.
void ShipVisualView::AdjustShipFacingDirection(FacingDirection facing) {
  constexpr float kStep = 0.12f;  // seconds
  const FacingDirection aside = TurnedAside(_facing);
  const bool rightAbout = facing == TurnedAside(aside);
  _facing = facing;
  if (_sails) PlaceTrail();  // a wake that fades keeps its direction
  _ship.Turn(rightAbout ? aside : facing);
  _turning.Set({});
  if (rightAbout)
    _turning.Set(_tweening.Play(_hull.Life()))->Wait(kStep).Then([this] { _ship.Turn(_facing); });
}

void ShipVisualView::SetTrailVisible(bool visible) {
  _sails = visible;
  const Ref<Tween> tween = _trailTween.Set(_tweening.Play(_trail.Life()));
  tween->Append(0.6f, FadeTo(_trail, visible ? 1 : 0));
  if (!visible) return;
  constexpr float kWhole = 2.2f;  // seconds until the wake is as long as it gets
  tween->Insert(0, kWhole,
                Count(0.1f, 1,
                      [this](float length) {
                        _trailLength = length;
                        PlaceTrail();
                      }),
                Ease::InQuad);
}

void ShipVisualView::PlaceTrail() {
  const float size = (_sprites ? WakeSize(*_sprites) : 1) * _trailLength;
  const bool right = _facing == FacingDirection::UpRight || _facing == FacingDirection::DownRight;
  _trail.SetScale({right ? size : -size, FacesUp(_facing) ? size : -size});
}

void ShipVisualView::RewardFxVisible(bool visible) {
  const float cargo = visible ? 1 : 0;
  if (std::exchange(_cargo, cargo) == cargo) return;
  _cargoTween.Set(_tweening.Play(_hull.Life()))->Append(0.4f, Count(1 - cargo, cargo, [this](float alpha) {
                                                          _ship.SetCargo(alpha);
                                                        }));
}

// Both lamps shine around her; being selected outshines being ready.
void ShipVisualView::Light(Lamp& lamp, bool on, Color color) {
  if (lamp.on == on) return;
  lamp = {on, color};
  const Lamp& brightest = _glow.on || !_shine.on ? _glow : _shine;
  const Color shown = brightest.on ? brightest.color : lamp.color;
  const auto show = [this, shown](float alpha) {
    _alpha = alpha;
    _ship.SetGlow(shown.WithAlpha(alpha));
  };
  const Ref<Tween> tween = _lightTween.Set(_tweening.Play(_hull.Life()));
  if (brightest.on) {
    show(kDimmest);
    tween->Append(0.8f, Count(kDimmest, 1, show), Ease::InOutSine).ThereAndBack();
  } else {
    tween->Append(0.3f, Count(_alpha, 0, show));
  }
}

}  // namespace varnholt
