#pragma once
#include "base/reactive/SerialDisposable.h"
#include "engine/math/Vec2.h"
#include "engine/scene/Component.h"
#include "engine/ui/Toolkit.h"

namespace varnholt {

// Lets a button swell while it is pressed, and turns it grey while it can't be used.
class ButtonAnimator final : public Component {
 public:
  explicit ButtonAnimator(const Toolkit& toolkit) : _toolkit(toolkit) {}
  void OnAdded() override;  // the node has its ReactiveButton by then

 private:
  void ScaleTo(float scale);
  const Toolkit& _toolkit;
  SerialDisposable _tween;
  Vec2 _scale;
};

}  // namespace varnholt
