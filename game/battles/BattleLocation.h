#pragma once
#include "base/container/Serves.h"
#include "game/battles/IBattleLocation.h"

namespace varnholt {

// Five ships on each side fill a phone's screen.
class BattleLocation final : public IBattleLocation {
 public:
  using Interfaces = Serves<IBattleLocation>;
  Vec2 CameraCenter() const override { return {}; }
  Vec2 CameraCenterBattleStart() const override { return {}; }
  float Zoom() const override { return 1; }
  Rect Bounds() const override { return {{-1200, -1440}, {2400, 2700}}; }  // as the sea is painted
};

}  // namespace varnholt
