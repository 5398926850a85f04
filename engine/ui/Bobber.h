#pragma once
#include <cmath>

#include "engine/scene/Node.h"

namespace varnholt {

// Lets its node rise and sink all the time, so many units.
class Bobber final : public Component {
 public:
  explicit Bobber(float height) : _height(height) { WantFrames(); }
  void OnAdded() override { _start = Owner().Position(); }

 private:
  void Update(float seconds) override {
    constexpr float kRound = 0.9f, kTurn = 6.2831853f;  // seconds, radians
    _at = std::fmod(_at + seconds / kRound, 1.f);
    Owner().SetPosition(_start + Vec2{0, _height * (1 - std::cos(_at * kTurn)) / 2});
  }
  const float _height;
  Vec2 _start;
  float _at = 0;
};

}  // namespace varnholt
