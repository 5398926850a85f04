#include "tools/draw/Props.h"

#include <cmath>
#include <tuple>

#include "tools/draw/Parts.h"

namespace varnholt::draw {
namespace {

// Both slopes and the open front of a ridge along x.
void Ridge(const Pose& p, double w, double depth, double z, double h, const Hue& color) {
  Quad(p, {{-w / 2, -depth / 2, z}, {w / 2, -depth / 2, z}, {w / 2, 0, z + h}, {-w / 2, 0, z + h}},
       Tone(color, {0, -1, .9}));
  Quad(p, {{-w / 2, depth / 2, z}, {w / 2, depth / 2, z}, {w / 2, 0, z + h}, {-w / 2, 0, z + h}},
       Tone(color, {0, 1, .8}));
}

}  // namespace

void Tent(const Pose& p, const Hue& color) {
  CastShadow(p, Box(0, 0, 56, 52), .34, 16);
  Ridge(p, 54, 50, 0, 38, color);
  Quad(p, {{27, -25, 0}, {27, 25, 0}, {27, 0, 38}}, Shade(color, .35));
  Quad(p, {{27.4, -9, 0}, {27.4, 11, 0}, {27.4, 0, 29}}, "#4A3A5A");
  for (const double t : {.33, .66})
    p.sheet.Line({p(-27 + 54 * t, 25, 0), p(-27 + 54 * t, 0, 38)}, "#FFF6E3", 5 * p.size, .8);
  p.sheet.Line({p(-28, 0, 38), p(30, 0, 38)}, "#9A6238", 3 * p.size);
  Flag(p, 28, 0, 52, "#FFC93C", 16, 9);
  Mast(p, 28, 0, 36, 52, 2);
}

void Campfire(const Pose& p) {
  const double s = p.size;
  for (int k = 0; k < 9; ++k) {
    const Point at = p(15 * std::cos(k * .7), 15 * std::sin(k * .7));
    p.sheet.Ellipse(at.x, at.y, 5.5 * s, 4 * s, {.fill = k % 2 ? "#B9A79A" : "#D8C6B8"});
  }
  const Point c = p(0, 0);
  p.sheet.Circle(c.x, c.y - 8 * s, 34 * s,
                 {.fill = p.sheet.Ball(.5, .5, .5, {{0, "#FFD86A99"}, {1, "#FFD86A00"}})});
  p.sheet.Line({p(-11, 3), p(11, -3)}, "#8A5634", 5 * s);
  p.sheet.Line({p(3, -11), p(-3, 11)}, "#A8693C", 5 * s);
  const auto flame = [&](double k, const char* hue) {
    const auto n = [&](double v) { return Number(v * s * k); };
    p.sheet.Path("M" + Number(c.x) + "," + Number(c.y - 30 * s * k) + " c" + n(4) + "," + n(10) + " " +
                     n(13) + "," + n(12) + " " + n(10) + "," + n(24) + " c" + n(-3) + "," + n(8) + " " +
                     n(-17) + "," + n(8) + " " + n(-20) + ",0 c" + n(-3) + "," + n(-12) + " " + n(8) + "," +
                     n(-12) + " " + n(10) + "," + n(-24) + "Z",
                 {.fill = hue});
  };
  flame(1, "#F0654A");
  flame(.72, "#FFA62B");
  flame(.42, "#FFF0A0");
}

void Well(const Pose& p) {
  CastShadow(p, Disc(0, 0, 20), .34, 14);
  p.Prism(Disc(0, 0, 19), 0, 17, "#C9B8A8", {.top = "#E8DCCB", .bands = {{.45, .52, "#A8968A"}}});
  Points hole;
  for (const Point& q : Disc(0, 0, 13)) hole.push_back(p(q.x, q.y, 17));
  p.sheet.Path(hole, {.fill = "#2C6FA8"});
  Mast(p, 0, -17, 14, 46, 4);
  Mast(p, 0, 17, 14, 46, 4);
  p.sheet.Line({p(0, -17, 40), p(0, 17, 40)}, "#9A6238", 3 * p.size);
  p.sheet.Line({p(0, 0, 40), p(0, 0, 24)}, "#5B3A2A", 1.5 * p.size);
  Ridge(Pose(p.sheet, p.x, p.y, 90, p.size), 50, 36, 44, 18, "#F0654A");
}

void Lantern(const Pose& p) {
  CastShadow(p, Disc(0, 0, 5), .34, 12);
  Mast(p, 0, 0, 0, 52, 4.4, "#8A5634");
  p.sheet.Line({p(0, 0, 50), p(12, 0, 50)}, "#8A5634", 3 * p.size);
  const Point lamp = p(12, 0, 40);
  p.sheet.Circle(lamp.x, lamp.y, 24 * p.size,
                 {.fill = p.sheet.Ball(.5, .5, .5, {{0, "#FFE680AA"}, {1, "#FFE68000"}})});
  p.Prism(Box(12, 0, 8, 8, 1.5, 2), 34, 46, "#FFE27A",
          {.top = "#39405C", .bands = {{0, .14, "#39405C"}, {.86, 1, "#39405C"}}});
}

void Signpost(const Pose& p) {
  CastShadow(p, Disc(0, 0, 5), .34, 12);
  Mast(p, 0, 0, 0, 56, 5, "#9A6238");
  const auto board = [&](double z, double dir, const char* hue) {
    const Point a = p(-6 * dir, 0, z), b = p(24 * dir, 0, z), tip = p(32 * dir, 0, z + 6);
    const double h = 12 * p.size;
    p.sheet.Path(Points{a, b, tip, {b.x, b.y - h}, {a.x, a.y - h}},
                 {.fill = hue, .stroke = Shade(hue, -.45), .width = 2.4});
    p.sheet.Line({{a.x + (b.x - a.x) * .2, a.y + (b.y - a.y) * .2 - h * .5},
                  {a.x + (b.x - a.x) * .85, a.y + (b.y - a.y) * .85 - h * .5}},
                 Shade(hue, -.35), 2.4, .7);
  };
  board(38, 1, "#EBBC82");
  board(22, -1, "#D79C5C");
}

void Bench(const Pose& p) {
  CastShadow(p, Box(0, 0, 40, 14), .34, 8);
  for (const double x : {-16., 16.}) p.Prism(Box(x, 0, 4, 12), 0, 11, "#8A5634");
  p.Prism(Box(0, 0, 42, 14, 1.5, 2), 11, 14, "#E2AC6B");
  for (const double x : {-16., 16.}) Mast(p, x, -6, 14, 28, 3, "#8A5634");
  Spar(p, {-21, -6, 22}, {21, -6, 22}, 5, "#E2AC6B");
  Spar(p, {-21, -6, 28}, {21, -6, 28}, 5, "#E2AC6B");
}

void Lumber(const Pose& p) {
  CastShadow(p, Box(0, 0, 66, 34), .34, 10);
  for (const auto& [y, z] : {std::pair{-12., 6.}, {0., 6.}, {12., 6.}, {-6., 16.}, {6., 16.}, {0., 26.}}) {
    Spar(p, {-32, y, z}, {32, y, z}, 12, "#C98B4E");
    const Point end = p(32, y, z + 1);
    p.sheet.Ellipse(end.x + 1, end.y, 5 * p.size, 6 * p.size,
                    {.fill = "#F3D9AC", .stroke = "#A8693C", .width = 1.5});
  }
}

void Cannon(const Pose& p) {
  CastShadow(p, Box(0, 0, 44, 24), .34, 10);
  p.Prism(Box(-4, 0, 32, 18, 2), 3, 12, "#A8693C");
  for (const double x : {-14., 8.}) {
    const Point wheel = p(x, 10, 6);
    p.sheet.Ellipse(wheel.x, wheel.y, 7 * p.size, 7.5 * p.size,
                    {.fill = "#C98B4E", .stroke = "#6B3F2C", .width = 3});
  }
  Spar(p, {-20, 0, 17}, {30, 0, 21}, 14, "#5A6484");
  const Point mouth = p(30, 0, 22);
  p.sheet.Ellipse(mouth.x, mouth.y, 5 * p.size, 6.5 * p.size,
                  {.fill = "#27304F", .stroke = "#8C96B4", .width = 2.5});
  for (const auto& [x, y, z] : {std::tuple{-6., 26., 4.}, {5., 26., 4.}, {0., 26., 11.}}) {
    const Point ball = p(x, y, z);
    p.sheet.Circle(ball.x, ball.y, 5 * p.size,
                   {.fill = p.sheet.Ball(.35, .3, .8, {{0, "#A8B2D0"}, {.5, "#4A5478"}, {1, "#27304F"}})});
  }
}

void Column(const Pose& p, double h, bool broken) {
  constexpr const char* kMarble = "#E8DCCB";
  CastShadow(p, Disc(0, 0, 12), .34, 14);
  p.Prism(Box(0, 0, 28, 28, 2), 0, 6, kMarble);
  p.Prism(Disc(0, 0, 10), 6, h, kMarble,
          {.taper = .9, .bands = {{.3, .33, "#B9A99A"}, {.63, .66, "#B9A99A"}}});
  if (!broken) p.Prism(Box(0, 0, 28, 28, 2), h, h + 7, kMarble);
  const Point ivy = p(4, 9, h * .35);
  for (int k = 0; k < 6; ++k)
    p.sheet.Circle(ivy.x - 7 + k * 3.1, ivy.y + (k % 3) * 7 - k * 2, 4.2 * p.size,
                   {.fill = k % 2 ? "#5DBB4A" : "#3FA34D"});
}

}  // namespace varnholt::draw
