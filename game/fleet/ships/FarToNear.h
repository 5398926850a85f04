#pragma once
#include "engine/scene/Node.h"

namespace varnholt {

// Draws what stands further down the screen over what stands behind it, wherever things move.
class FarToNear final : public Component {
 public:
  FarToNear() { WantFrames(); }

 private:
  void LateUpdate(float) override {
    const auto& things = Owner().Children();
    for (std::size_t i = 1; i < things.size(); ++i)
      if (things[i - 1]->Position().y < things[i]->Position().y) things[i]->SetIndex(i - 1);
  }
};

}  // namespace varnholt
