#include "engine/tween/Ease.h"

#include <cmath>
#include <numbers>

namespace varnholt {
namespace {

constexpr float kHalfTurn = std::numbers::pi_v<float>;
constexpr float kOvershoot = 1.70158f;

float Bounce(float t) {
  if (t < 1 / 2.75f) return 7.5625f * t * t;
  const float landed = t < 2 / 2.75f ? 1.5f : t < 2.5f / 2.75f ? 2.25f : 2.625f;
  const float height = t < 2 / 2.75f ? 0.75f : t < 2.5f / 2.75f ? 0.9375f : 0.984375f;
  t -= landed / 2.75f;
  return 7.5625f * t * t + height;
}

// Each kind is told by how it comes to rest; the others are this one backwards, or half of each.
float Sine(float t) { return std::sin(t * kHalfTurn / 2); }
float Quad(float t) { return t * (2 - t); }
float Quart(float t) { return 1 - std::pow(1 - t, 4.f); }
float Expo(float t) { return t >= 1 ? 1 : 1 - std::pow(2.f, -10 * t); }
float Back(float t) {
  t -= 1;
  return t * t * ((kOvershoot + 1) * t + kOvershoot) + 1;
}
float Elastic(float t) {
  if (t <= 0 || t >= 1) return t;
  return std::pow(2.f, -10 * t) * std::sin((t - 0.075f) * 2 * kHalfTurn / 0.3f) + 1;
}

float In(float (*out)(float), float t) { return 1 - out(1 - t); }
float InOut(float (*out)(float), float t) {
  return t < 0.5f ? In(out, t * 2) / 2 : 0.5f + out(t * 2 - 1) / 2;
}

}  // namespace

float Eased(Ease ease, float t) {
  switch (ease) {
    case Ease::Linear:
      return t;
    case Ease::InSine:
      return In(Sine, t);
    case Ease::OutSine:
      return Sine(t);
    case Ease::InOutSine:
      return InOut(Sine, t);
    case Ease::InQuad:
      return In(Quad, t);
    case Ease::OutQuad:
      return Quad(t);
    case Ease::InOutQuad:
      return InOut(Quad, t);
    case Ease::InQuart:
      return In(Quart, t);
    case Ease::OutQuart:
      return Quart(t);
    case Ease::InOutQuart:
      return InOut(Quart, t);
    case Ease::InExpo:
      return In(Expo, t);
    case Ease::OutExpo:
      return Expo(t);
    case Ease::InOutExpo:
      return InOut(Expo, t);
    case Ease::InBack:
      return In(Back, t);
    case Ease::OutBack:
      return Back(t);
    case Ease::InOutBack:
      return InOut(Back, t);
    case Ease::InElastic:
      return In(Elastic, t);
    case Ease::OutElastic:
      return Elastic(t);
    case Ease::InOutElastic:
      return InOut(Elastic, t);
    case Ease::InBounce:
      return In(Bounce, t);
    case Ease::OutBounce:
      return Bounce(t);
    case Ease::InOutBounce:
      return InOut(Bounce, t);
  }
  return t;
}

}  // namespace varnholt
