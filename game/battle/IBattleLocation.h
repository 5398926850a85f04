#pragma once
#include "engine/math/Rect.h"

namespace varnholt {

// How the camera looks at the waters of the next battle.
class IBattleLocation {
 public:
  virtual ~IBattleLocation() = default;
  // While the player chooses ships. A zoom of 1 shows everything as large as the interface.
  virtual Vec2 CameraCenter() const = 0;
  virtual float Zoom() const = 0;
  // Once they fight
  virtual Vec2 CameraCenterBattleStart() const = 0;
  virtual float ZoomBattleStart() const = 0;
  virtual Rect Bounds() const = 0;  // nothing beyond is ever seen
};

}  // namespace varnholt
