#pragma once
#include <string>
#include <vector>

#include "tools/draw/Sheet.h"

namespace varnholt::draw {

// Raised ground with grass on it.
struct Terrace {
  Points corners;  // of its foot
  double height;
  Hue rock, grass, light, dark;
  std::vector<std::string> paths = {}, brooks = {};
  std::vector<Points> ponds = {};
};

// Water that falls from a terrace onto what lies at its foot.
struct Fall {
  Point foot;
  double height, width;
};

// One of the islands of Varnholt, on the map of the whole world: 0,0 is the upper left corner of the first
// screen, y points down.
struct Land {
  const char* name;
  double left, top, width, height;  // all of it, with its foam
  Points beach;
  std::vector<Terrace> terraces;
  unsigned seed;
  std::vector<std::string> brooks = {};  // over the sand, to the sea
  std::vector<Fall> falls = {};
};

void Shallows(Sheet& s, const Land& land);  // bright water around it; all of this is soft
void Ground(Sheet& s, const Land& land);    // sand, rock and grass

}  // namespace varnholt::draw
