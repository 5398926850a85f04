#pragma once
#include <cmath>

#include "engine/scene/Node.h"

namespace varnholt {

// Lets its node swell and shrink all the time, by such a share of its size: -1 lets it twinkle. Those in
// different places don't keep time with each other.
class Sweller final : public Component {
 public:
  explicit Sweller(float share) : _share(share) { WantFrames(); }
  void OnAdded() override {
    _start = Owner().Scale();
    _at = std::abs(std::fmod((Owner().Position().x + Owner().Position().y) * 0.0137f, 1.f));
  }

 private:
  void Update(float seconds) override {
    constexpr float kRound = 2, kTurn = 6.2831853f;  // seconds, radians
    _at = std::fmod(_at + seconds / kRound, 1.f);
    Owner().SetScale(_start * (1 + _share * (1 - std::cos(_at * kTurn)) / 2));
  }
  const float _share;
  Vec2 _start;
  float _at = 0;
};

}  // namespace varnholt
