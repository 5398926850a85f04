#pragma once
#include "base/reactive/CustomLifecycle.h"
#include "engine/scene/Stage.h"
#include "engine/tween/Tweens.h"

namespace varnholt {

// Where the player looks at the island from.
class IslandCamera {
 public:
  IslandCamera(IDisposer& life, Stage& stage, Tweens& tweens) : _stage(stage), _tweens(tweens), _way(life) {}

  // Glides until that place is in the middle of the screen.
  void GoTo(Vec2 place) {
    const Vec2 from = _stage.CameraPosition();
    _way.Reset();
    _tweens.Play(_way)->Append(0.4f,
                               Count(0, 1,
                                     [this, from, place](float way) {
                                       _stage.Look(from + (place - from) * way, _stage.CameraSize());
                                     }),
                               Ease::OutQuad);
  }

 private:
  Stage& _stage;
  Tweens& _tweens;
  CustomLifecycle _way;
};

}  // namespace varnholt
