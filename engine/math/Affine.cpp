#include "engine/math/Affine.h"

#include <cmath>
#include <numbers>

namespace varnholt {

Affine Affine::Placed(Vec2 at, float degrees, Vec2 scale) {
  if (degrees == 0) return {{scale.x, 0}, {0, scale.y}, at};
  const float turn = degrees * std::numbers::pi_v<float> / 180;
  const float c = std::cos(turn), s = std::sin(turn);
  return {{c * scale.x, s * scale.x}, {-s * scale.y, c * scale.y}, at};
}

Affine Affine::Inverse() const {
  const float area = right.x * up.y - right.y * up.x;
  if (area == 0) return {};
  const Affine turned{{up.y / area, -right.y / area}, {-up.x / area, right.x / area}, {}};
  const Vec2 back = turned(at);
  return {turned.right, turned.up, {-back.x, -back.y}};
}

}  // namespace varnholt
