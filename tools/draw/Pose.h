#pragma once
#include <string>
#include <vector>

#include "tools/draw/Sheet.h"

namespace varnholt::draw {

using Solids = std::vector<Solid>;

// A stripe around a body; from and to are fractions of its height.
struct Band {
  double from, to;
  Hue color;
};

struct Block {
  Hue top = "";      // else the sides' colour
  double taper = 1;  // the top's size
  double rim = .55;  // strength of the light upper edge
  double soft = 1.5;
  std::vector<Band> bands = {};
};

// The drawing ruler. It puts solid things onto the sheet in the game's one view, from 35 degrees above: x to
// the lower right, y to the lower left, z up. Things know their colour only; the tone of each face follows
// from the light.
class Pose {
 public:
  Pose(Sheet& sheet, double x = 0, double y = 0, double degrees = 0, double size = 1);

  Point operator()(Solid p) const;
  Point operator()(double x, double y, double z = 0) const { return (*this)(Solid{x, y, z}); }
  Solid Turned(Solid v) const { return {v.x * _cos - v.y * _sin, v.x * _sin + v.y * _cos, v.z}; }
  double Depth(double x, double y) const;                          // the larger, the nearer
  bool Sees(double x, double y) const { return Depth(x, y) > 0; }  // a wall that looks there

  // The skin between two closed rings, as much of it as faces us. Returns the upper ring as drawn.
  Points Loft(const Solids& low, const Solids& top, const Hue& color, double soft = 1.5,
              const std::vector<Band>& bands = {}) const;
  // A block over a flat ring.
  Points Prism(const Points& ring, double z0, double z1, const Hue& color, const Block& block = {}) const;

  Sheet& sheet;
  const double x, y, size;

 private:
  double _cos, _sin;
};

// Flat rings: a box with round corners, w along x; a disc.
Points Box(double x, double y, double w, double h, double round = 0, int steps = 5);
Points Disc(double x, double y, double r, int steps = 28);
Points Star(double x, double y, double r, double inner = .62, int tips = 5);

}  // namespace varnholt::draw
