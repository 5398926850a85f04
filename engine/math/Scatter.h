#pragma once
#include <cmath>

#include "engine/math/Vec2.h"

namespace varnholt {

// The direction of one thing among many: however many there are, they go to all sides, and no two in a row
// the same way.
inline Vec2 Scatter(float number) {
  constexpr float kGoldenAngle = 2.39996f;  // radians
  return {std::cos(number * kGoldenAngle), std::sin(number * kGoldenAngle)};
}

}  // namespace varnholt
