#pragma once
#include <algorithm>

#include "engine/scene/Node.h"
#include "engine/scene/Picture.h"

namespace varnholt {

// Shows a sprite as large as a square of that width has room for it, whatever its own size.
inline void FitInto(Picture& picture, const Sprite& sprite, float room) {
  picture.Show(sprite);
  picture.Owner().SetSize(sprite.size * (room / std::max(sprite.size.x, sprite.size.y)));
}

}  // namespace varnholt
