#pragma once
#include <algorithm>

#include "engine/scene/Component.h"
#include "engine/scene/Node.h"
#include "engine/scene/Stage.h"

namespace varnholt {

// Keeps its node out from under a phone's camera at the top and its home bar at the bottom. The node
// stretches with a parent that fills the screen. `free` is what the layout leaves there anyway, in units.
class SafeArea final : public Component {
 public:
  struct Free {
    float top = 0, bottom = 0;
  };
  explicit SafeArea(const Stage& stage) : SafeArea(stage, Free{}) {}
  SafeArea(const Stage& stage, Free free) : _stage(stage), _free(free) { WantFrames(); }
  void OnAdded() override {
    Owner().SetAnchors({0, 0}, {1, 1});
    Fit();
  }

 private:
  void LateUpdate(float) override { Fit(); }
  void Fit() {
    const float units = 1 / _stage.PixelsPerUnit();
    const float top = std::max(0.f, _stage.Unsafe().top * units - _free.top);
    const float bottom = std::max(0.f, _stage.Unsafe().bottom * units - _free.bottom);
    Owner().SetSize({0, -top - bottom});
    Owner().SetPosition({0, bottom + (-top - bottom) * Owner().Pivot().y});
  }
  const Stage& _stage;
  Free _free;
};

}  // namespace varnholt
