#pragma once
#include "engine/render/DrawList.h"
#include "engine/scene/Component.h"
#include "engine/scene/Node.h"

namespace varnholt {

// Hides what of the children sticks out of the node. The node must not be turned.
class Mask final : public Component {
 public:
  void Draw(DrawList& list) override {
    const Rect area = Owner().Area();
    const Vec2 low = Owner().ToCanvas()(area.min), high = Owner().ToCanvas()(area.Max());
    list.PushClip({low, high - low});
  }
  void DrawAfterChildren(DrawList& list) override { list.PopClip(); }
};

}  // namespace varnholt
