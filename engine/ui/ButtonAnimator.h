#pragma once
#include "base/reactive/SerialDisposable.h"
#include "engine/math/Vec2.h"
#include "engine/render/Color.h"
#include "engine/scene/Component.h"
#include "engine/ui/Toolkit.h"

namespace varnholt {

// Lets a button swell while it is pressed. While it can't be used it turns grey, or shows its part `Later` in
// place of `Ready`.
class ButtonAnimator final : public Component {
 public:
  explicit ButtonAnimator(const Toolkit& tools) : _tools(tools) {}
  void OnAdded() override;  // the node has its ReactiveButton by then

 private:
  void ScaleTo(float scale);
  void Show(bool interactable);

  const Toolkit& _tools;
  SerialDisposable _tween;
  Vec2 _scale;
  Color _color;
};

}  // namespace varnholt
