#pragma once
#include "engine/scene/Node.h"
#include "engine/scene/Picture.h"

namespace varnholt {

// Shows a value from 0 to 1 with the picture of its child "Fill".
class ProgressBar final : public Component {
 public:
  float Value() const { return _value; }
  void SetValue(float value) {
    _value = value;
    if (Node* fill = Owner().Find("Fill")) fill->Get<Picture>()->SetFill(value);
  }

 private:
  float _value = 1;
};

}  // namespace varnholt
