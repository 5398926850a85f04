#pragma once
#include "base/container/Serves.h"
#include "game/battle/IBattleLocation.h"

namespace varnholt {

// Five ships on each side fill a phone's screen. Before the fight they are seen from further away: the lower
// end of the screen then belongs to the ships that wait to be chosen.
class BattleLocation final : public IBattleLocation {
 public:
  using Interfaces = Serves<IBattleLocation>;
  Vec2 CameraCenter() const override { return {0, -155}; }
  float Zoom() const override { return 1.25f; }
  Vec2 CameraCenterBattleStart() const override { return {}; }
  float ZoomBattleStart() const override { return 1; }
  Rect Bounds() const override { return {{-6000, -2040}, {12000, 3300}}; }  // as the sea is painted
};

}  // namespace varnholt
