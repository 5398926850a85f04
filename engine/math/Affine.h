#pragma once
#include "engine/math/Vec2.h"

namespace varnholt {

// Turns a node's own coordinates into those of its parent: `right` and `up` are its axes there, `at` its
// origin.
struct Affine {
  Vec2 right{1, 0}, up{0, 1}, at{0, 0};
  bool operator==(const Affine&) const = default;
  Vec2 operator()(Vec2 p) const { return right * p.x + up * p.y + at; }
  Affine operator*(const Affine& inner) const {
    return {right * inner.right.x + up * inner.right.y, right * inner.up.x + up * inner.up.y,
            (*this)(inner.at)};
  }
  static Affine Placed(Vec2 at, float degrees, Vec2 scale);
  // A flat (zero scale) transform has no inverse; it then answers the identity.
  Affine Inverse() const;
};

}  // namespace varnholt
