#pragma once
#include <cmath>

#include "engine/scene/Node.h"

namespace varnholt {

// Turns its node all the time.
class Spinner final : public Component {
 public:
  explicit Spinner(float degreesPerSecond = 20) : _speed(degreesPerSecond) { WantFrames(); }

 private:
  void Update(float seconds) override {
    Owner().SetRotation(std::fmod(Owner().Rotation() + _speed * seconds, 360.f));
  }
  float _speed;
};

}  // namespace varnholt
