#pragma once
#include <cmath>
#include <cstdint>
#include <numbers>

#include "engine/math/Vec2.h"

namespace varnholt {

// Where a ship's bow points on the screen.
enum class FacingDirection : std::int32_t { UpRight = 0, UpLeft = 1, DownLeft = 2, DownRight = 3 };

constexpr bool FacesUp(FacingDirection facing) {
  return facing == FacingDirection::UpRight || facing == FacingDirection::UpLeft;
}
// Ships are drawn up to the right and down to the left; the other two are their mirror images.
constexpr bool IsMirrored(FacingDirection facing) {
  return facing == FacingDirection::UpLeft || facing == FacingDirection::DownRight;
}

// The next one as she turns round.
constexpr FacingDirection TurnedAside(FacingDirection facing) {
  return static_cast<FacingDirection>((static_cast<std::int32_t>(facing) + 1) % 4);
}

inline FacingDirection ToFourWayFacingDirection(Vec2 direction) {
  const double angle = std::atan2(direction.y, direction.x), quarter = std::numbers::pi / 2;
  if (angle >= 0) return angle < quarter ? FacingDirection::UpRight : FacingDirection::UpLeft;
  return angle < -quarter ? FacingDirection::DownLeft : FacingDirection::DownRight;
}

}  // namespace varnholt
