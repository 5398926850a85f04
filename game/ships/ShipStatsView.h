/*
 * Shows a value beside its next increase, and lets the value bounce if there is an increase to
 * come.
 */
#pragma once
#include <string>

#include "base/reactive/SerialDisposable.h"
#include "engine/scene/Node.h"
#include "engine/text/Text.h"
#include "engine/tween/Tweens.h"

namespace varnholt {

// One line of a ship's values, with what the next level adds.
class ShipStatsView {
 public:
  ShipStatsView(Node& row, Tweens& tweens)
      : _value(*row.Find("Value")), _increase(*row.Find("Increase")), _tweens(tweens) {}

  void SetValue(const std::string& current, const std::string& increase) {
    _value.Get<Text>()->SetText(current);
    // An increase of "12" reads "+12"; an empty one leaves no lone plus sign.
    _increase.Get<Text>()->SetText(increase.empty() ? "" : "+" + increase);
    _grows = !increase.empty();
  }
  void PunchValue() {
    if (!_grows) return;
    // A punch that is cut short can leave the text too large, so the next one starts from full
    // size.
    _value.SetScale({1, 1});
    const Ref<Tween> punch = _tweens.Play(_value.Life());
    punch->Append(0.25f, PunchScale(_value, {0.3f, 0.3f}));
    _punch.Set(punch);
  }

 private:
  Node &_value, &_increase;
  Tweens& _tweens;
  SerialDisposable _punch;
  bool _grows = false;
};

}  // namespace varnholt
