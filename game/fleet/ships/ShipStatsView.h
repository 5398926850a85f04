#pragma once
#include <string>

#include "base/reactive/SerialDisposable.h"
#include "engine/text/Text.h"
#include "engine/tween/Tweens.h"
#include "engine/views/ViewPart.h"

namespace varnholt {

// One line of a ship's values, with what the next level adds.
class ShipStatsView final : public ViewPart {
 public:
  ShipStatsView(Node& row, Tweens& tweening) : ViewPart(row), _value(Part("Value")), _tweening(tweening) {}

  void SetValue(const std::string& current, const std::string& increase) {
    Part<Text>("Value").SetText(current);
    Part<Text>("Increase").SetText(increase.empty() ? "" : "+" + increase);
    _grows = !increase.empty();
  }
  void PunchValue() {
    if (!_grows) return;
    _value.SetScale({1, 1});
    _punch.Set(_tweening.Play(_value.Life()))->Append(0.25f, PunchScale(_value, {0.3f, 0.3f}));
  }

 private:
  Node& _value;
  Tweens& _tweening;
  SerialDisposable _punch;
  bool _grows = false;
};

}  // namespace varnholt
