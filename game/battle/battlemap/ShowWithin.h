#pragma once
#include <algorithm>

#include "engine/scene/Node.h"
#include "engine/scene/Picture.h"

namespace varnholt {

// Pictures of all sizes take turns in one place: each is shown as large as there is room.
inline void ShowWithin(Node& picture, const Sprite& sprite, Vec2 room) {
  const float scale = std::min(room.x / sprite.size.x, room.y / sprite.size.y);
  picture.Get<Picture>()->Show(sprite);
  picture.SetSize(sprite.size);
  picture.SetScale({scale, scale});
}

}  // namespace varnholt
