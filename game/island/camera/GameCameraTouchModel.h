#pragma once
#include <vector>

#include "engine/input/Input.h"
#include "game/island/camera/CameraPosition.h"

namespace varnholt {

// Moves the camera as fingers (or the mouse) say: one pulls the island along, and it glides out when it is
// let go; two zoom, and what was between them stays there.
class GameCameraTouchModel {
 public:
  struct Zooms {
    float min, max;
  };
  // One frame. `fingers` are those that mean the island.
  CameraPosition Move(CameraPosition camera, Vec2 screen, const Zooms& zooms, std::vector<Touch> fingers,
                      float seconds);
  // The wheel zooms in where the mouse is.
  static CameraPosition Wheel(CameraPosition camera, Vec2 screen, const Zooms& zooms, Vec2 pointer,
                              float steps);
  void Rest();  // no more gliding, and fingers begin anew

 private:
  bool SameAsBefore(const std::vector<Touch>& fingers) const;

  std::vector<Touch> _before;
  Vec2 _speed;          // units of the island in a second
  float _gliding = -1;  // seconds since it was let go
};

}  // namespace varnholt
