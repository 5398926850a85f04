#pragma once
#include <algorithm>

#include "engine/scene/Node.h"
#include "engine/scene/Picture.h"

namespace varnholt {

// Shows a value from 0 to 1 with the picture of its child "Fill".
class ProgressBar final : public Component {
 public:
  float Value() const { return _value; }
  void SetValue(float value) {
    _value = std::clamp(value, 0.f, 1.f);
    _fill->SetFill(_value);
  }
  // The node has its children by then.
  void OnAdded() override { _fill = Owner().Find("Fill")->Get<Picture>(); }

 private:
  Picture* _fill = nullptr;
  float _value = 1;
};

}  // namespace varnholt
