#include "tools/draw/Shore.h"

#include <algorithm>
#include <cmath>
#include <tuple>

#include "tools/draw/Parts.h"

namespace varnholt::draw {

void Wreck(const Pose& p) {
  const Point foot = p(0, 0);
  p.sheet.Ellipse(foot.x, foot.y + 4, 96 * p.size, 34 * p.size,
                  {.fill = "#5BE0E0", .opacity = .5, .soft = 10});
  const auto ring = [](double length, double width, double z, double tilt) {
    Solids points;
    for (const auto& [x, y] : {std::pair{.5, 0.},
                               {.36, .3},
                               {.1, .48},
                               {-.25, .46},
                               {-.5, .34},
                               {-.5, -.34},
                               {-.25, -.46},
                               {.1, -.48},
                               {.36, -.3}})
      points.push_back({x * length, y * width, z + x * tilt});
    return points;
  };
  const Points rim = p.Loft(ring(112, 40, -4, 8), ring(140, 56, 26, 52), "#A06A42", 1.5,
                            {{.2, .26, "#7A4A2E"}, {.5, .56, "#7A4A2E"}, {.8, .9, "#C9A26E"}});
  p.sheet.Path(rim, {.fill = "#5E3B2C", .stroke = "#C98B4E", .width = 4 * p.size});
  Quad(p, {{-60, -16, 4}, {-4, -22, 20}, {-4, 22, 20}, {-60, 16, 4}}, "#B9844F");
  Mast(p, -6, 0, 16, 104, 6, "#8A5A38");
  Spar(p, {-6, -34, 74}, {-6, 30, 88}, 4, "#8A5A38");
  const auto rag = [&](double y, double z) { return p(-4, y, z); };
  p.sheet.Path(Points{rag(-30, 74), rag(26, 86), rag(22, 52), rag(12, 62), rag(4, 40), rag(-8, 56),
                      rag(-18, 38), rag(-28, 52)},
               {.fill = "#F3E6CC", .stroke = "#D9C29A", .width = 2});
  Mast(p, -44, 0, 8, 40, 5, "#8A5A38");
  for (const auto& [x, y, w] : {std::tuple{-54., 26., 30.}, {10., 40., 40.}, {52., 12., 24.}}) {
    const Point at = p(x, y);
    p.sheet.Ellipse(at.x, at.y, w * p.size, 7 * p.size, {.fill = "#FFFFFF", .opacity = .8});
  }
  for (const auto& [x, y] : {std::pair{-2., 18.}, {-26., 12.}}) {  // treasure lies about on deck
    const Point at = p(x, y - 12, 22);
    p.sheet.Circle(at.x, at.y, 4 * p.size, {.fill = "#FFC93C", .stroke = "#C98A1E", .width = 1.4});
  }
}

void Rowboat(const Pose& p, const Hue& color) {
  const auto ring = [](double length, double width, double z) {
    Solids points;
    for (const auto& [x, y] : {std::pair{.5, 0.},
                               {.36, .3},
                               {.1, .48},
                               {-.25, .46},
                               {-.5, .3},
                               {-.5, -.3},
                               {-.25, -.46},
                               {.1, -.48},
                               {.36, -.3}})
      points.push_back({x * length, y * width, z});
    return points;
  };
  CastShadow(p, Box(0, 0, 74, 30, 8), .34, 8);
  const Points rim = p.Loft(ring(64, 22, 0), ring(82, 36, 16), color, 1.5, {{.72, .86, "#FFF8EA"}});
  p.sheet.Path(rim, {.fill = "#8A5634", .stroke = "#F3DDB2", .width = 4 * p.size});
  for (const double x : {-18., 10.})
    Quad(p, {{x, -15, 13}, {x + 9, -15, 13}, {x + 9, 15, 13}, {x, 15, 13}}, "#E2AC6B");
  Spar(p, {-34, -8, 17}, {36, 10, 19}, 3, "#E2B37C");
}

void Nets(const Pose& p) {
  CastShadow(p, Box(0, 0, 84, 8), .34, 12);
  for (const double x : {-42., 0., 42.}) Mast(p, x, 0, 0, 42, 4, "#B97B45");
  const auto at = [&](double x, double v) {
    return p(x, 0, 38 - v * (26 + 4 * std::sin(x * .12)) - 4 * std::cos(x * .15));
  };
  Points net;
  for (double x = -42; x <= 42; x += 6) net.push_back(at(x, 0));
  for (double x = 42; x >= -42; x -= 6) net.push_back(at(x, 1));
  p.sheet.Path(net, {.fill = "#3E9BDC", .opacity = .25});
  for (double x = -48; x < 42; x += 7) {
    p.sheet.Line({at(std::max(x, -42.), 0), at(std::min(x + 14, 42.), 1)}, "#E8F3FA", 1.2 * p.size, .9);
    p.sheet.Line({at(std::min(x + 14, 42.), 0), at(std::max(x, -42.), 1)}, "#E8F3FA", 1.2 * p.size, .9);
  }
  for (double x = -38; x < 42; x += 15) {
    const Point cork = at(x, 0);
    p.sheet.Circle(cork.x, cork.y, 3.6 * p.size, {.fill = "#F0654A"});
  }
}

void Surfboards(const Pose& p) {
  for (const auto& [x, hue, stripe] :
       {std::tuple{0., "#3E9BDC", "#FFF8EA"}, {20., "#FFC93C", "#F0654A"}, {40., "#F0654A", "#FFF8EA"}}) {
    const Point foot = p(x, 0), top = p(x, -4, 62);
    const double w = 8.5 * p.size;
    FlatShadow(p.sheet, foot.x + 14 * p.size, foot.y + 3, 16 * p.size, 5 * p.size);
    const std::string outline = "M" + Number(foot.x) + "," + Number(foot.y) + " C" +
                                Number(foot.x - w * 1.5) + "," + Number(foot.y - 20) + " " +
                                Number(top.x - w * 1.4) + "," + Number(top.y + 20) + " " + Number(top.x) +
                                "," + Number(top.y) + " C" + Number(top.x + w * 1.4) + "," +
                                Number(top.y + 20) + " " + Number(foot.x + w * 1.5) + "," +
                                Number(foot.y - 20) + " " + Number(foot.x) + "," + Number(foot.y) + "Z";
    p.sheet.Path(outline, {.fill = p.sheet.Gradient({foot.x - w, 0}, {foot.x + w, 0},
                                                    {{0, Shade(hue, .4)}, {1, Shade(hue, -.2)}}),
                           .stroke = Shade(hue, -.35),
                           .width = 1.5});
    p.sheet.Line({{foot.x, foot.y - 6}, {top.x, top.y + 8}}, stripe, 3 * p.size);
  }
}

void Towel(const Pose& p, const Hue& color) {
  Quad(p, {{-24, -13, 0}, {26, -13, 0}, {26, 15, 0}, {-24, 15, 0}}, "#D9A65E");
  for (int k = 0; k < 6; ++k) {
    const double a = -25 + 50. * k / 6, b = a + 50. / 6;
    Quad(p, {{a, -14, 1}, {b, -14, 1}, {b, 14, 1}, {a, 14, 1}}, k % 2 ? Hue("#FFFBF0") : color);
  }
  const Point ball = p(-34, 10, 7);
  FlatShadow(p.sheet, ball.x + 4, ball.y + 8, 9, 4);
  p.sheet.Circle(ball.x, ball.y, 8 * p.size,
                 {.fill = p.sheet.Ball(.35, .3, .8, {{0, "#FFFFFF"}, {.5, "#FFF3DC"}, {1, "#D9C8B8"}})});
  p.sheet.Path(Points{{ball.x - 7, ball.y - 3}, {ball.x + 1, ball.y}, {ball.x - 3, ball.y + 7}},
               {.fill = "#F0654A"});
  p.sheet.Path(Points{{ball.x + 2, ball.y - 8}, {ball.x + 8, ball.y - 2}, {ball.x + 1, ball.y}},
               {.fill = "#3E9BDC"});
}

void Castle(const Pose& p) {
  constexpr const char* kSand = "#F2C67F";
  CastShadow(p, Box(0, 0, 40, 36), .34, 8);
  p.Prism(Box(0, 0, 36, 32, 4), 0, 10, kSand);
  for (const auto& [x, y, h] :
       {std::tuple{-14., -12., 26.}, {14., -12., 22.}, {-14., 12., 22.}, {0., 0., 36.}, {14., 12., 20.}})
    p.Prism(Disc(x, y, 7, 14), 6, h, kSand, {.taper = .82});
  Mast(p, 0, 0, 36, 50, 1.6);
  Flag(p, 0, 0, 50, "#F0654A", 13, 8);
}

void Buoy(const Pose& p) {
  const Point foot = p(0, 0);
  p.sheet.Ellipse(foot.x, foot.y + 2, 30 * p.size, 13 * p.size,
                  {.stroke = "#FFFFFF", .width = 2.5, .opacity = .5});
  p.sheet.Ellipse(foot.x, foot.y + 1, 22 * p.size, 9 * p.size, {.fill = "#FFFFFF", .opacity = .8});
  p.Prism(Disc(0, 0, 13), 0, 12, "#F0654A", {.bands = {{.5, .75, "#FFF8EA"}}});
  p.Prism(Disc(0, 0, 8), 12, 40, "#F0654A", {.taper = .5, .bands = {{.35, .65, "#FFF8EA"}}});
  const Point lamp = p(0, 0, 44);
  p.sheet.Circle(lamp.x, lamp.y, 4.5 * p.size, {.fill = "#FFE27A"});
}

void Bridge(const Pose& p, double length) {
  Dice dice(3);
  Points shadow;
  for (const Point& q : Box(0, 0, length, 36)) {
    const Point at = p(q.x, q.y);
    shadow.push_back({at.x + 8, at.y + 14});
  }
  p.sheet.Path(shadow, {.fill = "#0A4A6E", .opacity = .34, .soft = 4});
  const auto height = [&](double x) { return 16 + 26 * std::cos(x / length * 3.1); };
  const auto rail = [&](double y) {
    for (double x = -length / 2; x <= length / 2 + 1; x += length / 6)
      Mast(p, x, y, height(x), height(x) + 20, 4, "#C98B4E");
    Points line;
    for (double x = -length / 2; x <= length / 2 + 1; x += length / 18)
      line.push_back(p(x, y, height(x) + 18));
    p.sheet.Line(line, "#8A5634", 5 * p.size);
    p.sheet.Line(line, "#F3DDB2", 3 * p.size);
  };
  rail(-18);
  const int planks = int(length / 12);
  for (int k = 0; k < planks; ++k) {
    const double x = (k + .5) * length / planks - length / 2;
    p.Prism(Box(x, 0, length / planks - 1.6, 38, 1, 2), height(x) - 5, height(x),
            Shade("#D79C5C", dice.In(-.16, .16)), {.rim = .4, .soft = 1});
  }
  rail(18);
}

}  // namespace varnholt::draw
