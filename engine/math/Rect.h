#pragma once
#include <algorithm>

#include "engine/math/Vec2.h"

namespace varnholt {

struct Rect {
  Vec2 min, size;
  bool operator==(const Rect&) const = default;
  Vec2 Max() const { return min + size; }
  Vec2 Center() const { return min + size * 0.5f; }
  Vec2 At(Vec2 fraction) const { return min + size * fraction; }
  bool Contains(Vec2 p) const {
    return p.x >= min.x && p.y >= min.y && p.x < min.x + size.x && p.y < min.y + size.y;
  }
  bool Overlaps(const Rect& o) const {
    return min.x < o.min.x + o.size.x && o.min.x < min.x + size.x && min.y < o.min.y + o.size.y &&
           o.min.y < min.y + size.y;
  }
  // Empty (size 0) where the two do not meet.
  Rect Intersection(const Rect& o) const {
    const Vec2 low{std::max(min.x, o.min.x), std::max(min.y, o.min.y)};
    const Vec2 high{std::min(Max().x, o.Max().x), std::min(Max().y, o.Max().y)};
    return {low, {std::max(0.f, high.x - low.x), std::max(0.f, high.y - low.y)}};
  }
};

}  // namespace varnholt
