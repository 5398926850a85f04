#pragma once

namespace varnholt {

// What a mission is recognised by: a picture, and the colour of the tile on which it stands.
struct MissionLook {
  const char *icon, *ground;
};

}  // namespace varnholt
