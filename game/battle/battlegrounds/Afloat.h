#pragma once
#include <cmath>

#include "engine/scene/Node.h"

namespace varnholt {

// Rises and sinks with the waves, gives way when it is pushed, and swings back. Pushes add up: a ship that
// fires while she is hit does both.
class Afloat final : public Component {
 public:
  explicit Afloat(float phase) : _at(std::fmod(phase, kRound)) { WantFrames(); }
  void Push(Vec2 speed) { _speed = _speed + speed; }

 private:
  static constexpr float kRound = 6.8f;  // seconds: up and down twice, to each side once

  void Update(float seconds) override {
    constexpr float kStiffness = 190, kBrake = 9, kTurn = 6.2831853f;
    _speed = _speed - (_off * kStiffness + _speed * kBrake) * seconds;
    _off = _off + _speed * seconds;
    _at = std::fmod(_at + seconds, kRound);
    const float wave = _at / kRound * kTurn;
    Owner().SetPosition(_off + Vec2{3 * std::sin(wave), -3.75f * (1 - std::cos(2 * wave))});
  }

  float _at;
  Vec2 _off, _speed;
};

}  // namespace varnholt
