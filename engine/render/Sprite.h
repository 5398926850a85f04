#pragma once
#include <cstdint>
#include <string>

#include "engine/math/Rect.h"

namespace varnholt {

// A picture: part of a page that the game loads as one texture.
struct Sprite {
  std::string name;
  std::int32_t page = -1;
  Rect onPage;  // in the page's pixels, from its top left corner
  Vec2 size;    // in units of the reference screen
  Vec2 pivot{0.5f, 0.5f};
  // What stays unstretched at each side when the picture is drawn larger, in units; all 0: stretch it whole.
  struct Border {
    float left = 0, bottom = 0, right = 0, top = 0;
  } border;
};

}  // namespace varnholt
