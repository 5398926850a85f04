#pragma once
#include <string>
#include <vector>

#include "tools/draw/Pose.h"

namespace varnholt::draw {

struct HullShape {
  double length, beam, height;
  Hue color;
  Hue deck = "#E2AC6B", rail = "", boot = "#B23A3A";  // boot: the part at the waterline
  double sheer = 10, sheerAft = 4;                    // how far the rail rises towards bow and stern
  double flare = .84, rake = .90;                     // the foot's size beside the rail's
  double bulwark = 7;                                 // how far the deck lies below the rail
  double stern = .72, fine = 1;                       // width of the stern; sharpness of the bow
  std::vector<Band> bands = {};
};

struct Hull {
  Solids low, top;  // its rings at the water and at the rail
  // A point on the skin: t 0 stern to 1 bow, v 0 water to 1 rail, side 1 or -1.
  Solid Skin(double t, double v, int side) const;
};

// Half the ring's points run from stern to bow, the others back.
Solids HullRing(double length, double beam, double z, double fine, double stern, double sheer = 0,
                double sheerAft = 0);
Hull DrawHull(const Pose& p, const HullShape& shape);
// The hull's shadow on the water, a picture of its own: in a mirrored ship's it would fall to the wrong side.
void DrawHullShadow(const Pose& p, const HullShape& shape);

}  // namespace varnholt::draw
