#pragma once
#include "engine/math/Rect.h"

namespace varnholt {

// How the camera looks at the waters of the next battle.
class IBattleLocation {
 public:
  virtual ~IBattleLocation() = default;
  virtual Vec2 CameraCenter() const = 0;             // while the player chooses ships
  virtual Vec2 CameraCenterBattleStart() const = 0;  // once they fight
  virtual float Zoom() const = 0;                    // 1 shows everything as large as the interface
  virtual Rect Bounds() const = 0;                   // nothing beyond is ever seen
};

}  // namespace varnholt
