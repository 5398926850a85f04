#pragma once
#include "base/reactive/SerialDisposable.h"
#include "engine/tween/Tweens.h"
#include "game/fleet/ships/ShipPicture.h"

namespace varnholt {

// A ship in the world, with the wake behind her and the light that draws the eye to her.
class ShipVisualView {
 public:
  // `hull` is what rocks on the waves, `trail` lies on the water.
  ShipVisualView(Node& hull, Node& trail, Tweens& tweening)
      : _hull(hull), _trail(trail), _tweening(tweening), _ship(hull.AddChild("Ship")) {}

  void SetShipSpriteVisual(const ShipSprites& ship);
  void SetLevel(std::int32_t level) { _ship.SetLevel(level); }
  void AdjustShipFacingDirection(FacingDirection facing);
  void RewardFxVisible(bool visible);  // what she brings home
  void SetTrailVisible(bool visible);  // while she sails; her wake grows as she gets on
  void TurnInnerGlowOn(bool on) { Light(_glow, on, Color::Rgb(0xFFF3A0)); }    // she is selected
  void TurnShinnyEffect(bool on) { Light(_shine, on, Color::Rgb(0xFFFFFF)); }  // she can be tapped

 private:
  struct Lamp {
    bool on = false;
    Color color;
  };
  void Light(Lamp& lamp, bool on, Color color);
  void PlaceTrail();

  Node &_hull, &_trail;
  Tweens& _tweening;
  ShipPicture _ship;
  const ShipSprites* _sprites = nullptr;
  Lamp _glow, _shine;
  float _alpha = 0;  // of the light
  FacingDirection _facing = FacingDirection::DownLeft;
  bool _sails = false;
  float _trailLength = 0, _cargo = 0;  // 0..1
  SerialDisposable _lightTween, _trailTween, _cargoTween, _turning;
};

}  // namespace varnholt
