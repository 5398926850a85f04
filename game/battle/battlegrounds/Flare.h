#pragma once
#include <algorithm>

#include "engine/scene/Node.h"

namespace varnholt {

// Lights up for a moment.
class Flare final : public Component {
 public:
  Flare() { WantFrames(); }
  void OnAdded() override { Owner().SetAlpha(0); }
  void Flash(float strength) { _light = std::max(_light, strength); }

 private:
  void Update(float seconds) override {
    constexpr float kSeconds = 0.2f;
    if (_light <= 0) return;
    Owner().SetAlpha(_light);
    _light = std::max(0.f, _light - seconds / kSeconds);
    if (_light == 0) Owner().SetAlpha(0);
  }
  float _light = 0;
};

}  // namespace varnholt
