#include "game/ships/ShipVisualView.h"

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

void ShipVisualView::AdjustShipFacingDirection(FacingDirection facing) {
  _ship.Turn(facing);
  const float size = _sprites ? WakeSize(*_sprites) : 1;
  const bool right = facing == FacingDirection::UpRight || facing == FacingDirection::DownRight;
  _trail.SetScale({right ? size : -size, FacesUp(facing) ? size : -size});
}

void ShipVisualView::SetTrailVisible(bool visible) {
  _trailTween.Set(_tweens.Play(_trail.Life()))->Append(0.6f, FadeTo(_trail, visible ? 1 : 0));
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
  const Ref<Tween> tween = _lightTween.Set(_tweens.Play(_hull.Life()));
  if (brightest.on) {
    show(kDimmest);
    tween->Append(0.8f, Count(kDimmest, 1, show), Ease::InOutSine).ThereAndBack();
  } else {
    tween->Append(0.3f, Count(_alpha, 0, show));
  }
}

}  // namespace varnholt
