#pragma once
#include <functional>

#include "tools/draw/Pose.h"

namespace varnholt::draw {

// What ships and houses are built from. Heights are z, sizes are picture pixels at size 1.

enum class Side { X, Y };  // the wall looks along x, or along y

void Contact(const Pose& p, const Points& ring, double z, double opacity = .35, double dx = 3, double dy = 4);
// On the ground, thrown by something so high that it reaches so far; and a round one under small things.
void CastShadow(const Pose& p, const Points& ring, double opacity, double far);
void FlatShadow(Sheet& s, double x, double y, double width, double height);
void Quad(const Pose& p, const Solids& corners, const Hue& color);
Points Face(const Pose& p, double x, double y, double z, double w, double h, Side side, double round = 0,
            int n = 3);
void Window(const Pose& p, double x, double y, double z, double w, double h, Side side,
            const Hue& glass = "#9FE3F7", const Hue& frame = "#31506E");
void LifeRing(const Pose& p, double x, double y, double z, double r, Side side);
void Mast(const Pose& p, double x, double y, double z0, double z1, double width = 4,
          const Hue& color = "#9A6238");
void Spar(const Pose& p, Solid from, Solid to, double width = 4, const Hue& color = "#9A6238");
void Rope(const Pose& p, Solid from, Solid to, double width = 1.3);
void Flag(const Pose& p, double x, double y, double z, const Hue& color, double length = 26,
          double height = 14);
void Lantern(const Pose& p, double x, double y, double z);
void Crate(const Pose& p, double x, double y, double z, double w = 18, const Hue& color = "#D69A55");
void Treasure(const Pose& p, double x, double y, double z, double w = 20);  // an open chest of gold
void Barrel(const Pose& p, double x, double y, double z, double r = 8, double h = 17,
            const Hue& color = "#B8743E");
void Coil(const Pose& p, double x, double y, double z, double r);                      // of rope
void Hatch(const Pose& p, double x, double y, double z, double length, double width);  // under a grating

// Cloth: at(u, v) is a point of it, u 0..1 across, v 0 at the foot to 1 at the head.
using Cloth = std::function<Solid(double u, double v)>;
struct Emblem {
  Points outline;  // in u and v
  Hue color;
};
void Sail(const Pose& p, const Cloth& at, const Hue& color, const Hue& stripe, int panels, int every = 2,
          const std::vector<Emblem>& emblem = {});

}  // namespace varnholt::draw
