#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "engine/math/Vec2.h"

namespace varnholt {

// A finger on the screen. One that was lifted stays to be seen until the frame ends.
struct Touch {
  std::int64_t finger = 0;
  Vec2 at;
  bool lifted = false;
  Vec2 from;              // where it came down
  bool inWorld = false;   // there was no button or panel before the island and the sea
  bool dragging = false;  // it has moved further than a finger trembles
};

// What fingers, mouse, wheel and keys do in this frame, for those who look at the whole screen, as the camera
// does. Points are screen pixels, y up.
struct Input {
  std::vector<Touch> touches;  // the first to come down stands first
  Vec2 pointer;                // the first finger or the mouse, also when it only hovers; else where it was
  float wheel = 0;             // steps, away from the player; those that moved a list are not in it
  std::vector<std::string> keys;  // that went down, where there is a keyboard: "F1"
};

}  // namespace varnholt
