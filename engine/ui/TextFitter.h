#pragma once
#include "engine/scene/Node.h"
#include "engine/text/Text.h"
#include "engine/ui/LayoutGroup.h"

namespace varnholt {

// Makes a node as large as its text; a wrapped text keeps its width and grows downwards.
class TextFitter final : public Component {
 public:
  explicit TextFitter(bool wrapped) : _wrapped(wrapped) { WantFrames(); }

 private:
  void LateUpdate(float) override {
    const Vec2 wanted = Owner().Get<Text>()->PreferredSize();
    const Vec2 size{_wrapped ? Owner().Size().x : wanted.x, wanted.y};
    if (Owner().Size() == size) return;
    Owner().SetSize(size);
    LayoutGroup::RebuildAround(Owner());
  }
  bool _wrapped;
};

}  // namespace varnholt
