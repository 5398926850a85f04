#pragma once
#include "base/reactive/SerialDisposable.h"
#include "engine/render/Color.h"
#include "engine/scene/Component.h"
#include "engine/ui/Toolkit.h"

namespace varnholt {

// Makes a toggle a switch: its child "Handle" slides to the other side, and the colours follow.
class SwitchToggle final : public Component {
 public:
  struct Colors {
    Color background = Color::Rgb(0xFFFFFF), handle = Color::Rgb(0xFFFFFF);
  };
  SwitchToggle(const Toolkit& tools, const Colors& off, const Colors& on)
      : _tools(tools), _off(off), _on(on) {}
  void OnAdded() override;  // the node has its Toggle and its children by then

 private:
  void Slide(bool on, float seconds, float colorSeconds);

  const Toolkit& _tools;
  Colors _off, _on;
  Node* _handle = nullptr;
  float _offPosition = 0;  // of the handle, from the middle
  SerialDisposable _tween;
};

}  // namespace varnholt
