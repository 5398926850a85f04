#pragma once
#include "base/reactive/ReactiveProperty.h"
#include "engine/input/Touchable.h"

namespace varnholt {

// On or off; a tap changes it.
class Toggle final : public Touchable {
 public:
  const IReadOnlyReactiveProperty<bool>& IsOn() const { return _isOn; }
  void SetOn(bool on) { _isOn.Set(on); }
  void OnPointerClick() override { _isOn.Set(!_isOn.Value()); }

 private:
  ReactiveProperty<bool> _isOn;
};

}  // namespace varnholt
