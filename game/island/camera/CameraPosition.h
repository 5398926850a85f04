#pragma once
#include <algorithm>

#include "engine/math/Rect.h"

namespace varnholt {

// Where the island is looked at from. Zoom is half the height that can be seen, in units of the island.
struct CameraPosition {
  Vec2 Position;
  float Zoom = 0;
  bool operator==(const CameraPosition&) const = default;

  // The place that lies under a point of a screen.
  Vec2 Under(Vec2 pixels, Vec2 screen) const {
    return Position + (pixels - screen * 0.5f) * (2 * Zoom / screen.y);
  }
};

// Keeps what can be seen within the bounds. Where they are smaller, their lower end counts.
inline Vec2 ClampCameraPosition(const CameraPosition& camera, Vec2 screen, const Rect& bounds) {
  const Vec2 seen = screen * (camera.Zoom / screen.y);  // to each side
  const Vec2 low = bounds.min + seen, high = bounds.Max() - seen;
  return {std::max(std::min(camera.Position.x, high.x), low.x),
          std::max(std::min(camera.Position.y, high.y), low.y)};
}

}  // namespace varnholt
