#include "tools/draw/Props.h"

#include <cmath>
#include <tuple>

#include "tools/draw/Parts.h"

namespace varnholt::draw {
namespace {

void Shadow(Sheet& s, double x, double y, double w, double h) {
  s.Ellipse(x, y, w, h, {.fill = "#2A3160", .opacity = .30, .soft = 2});
}
void Shadow(const Pose& p, const Points& ring, double far) {
  Points shadow;
  for (const Point& q : ring) {
    const Point at = p(q.x, q.y);
    shadow.push_back({at.x + far * p.size, at.y + far * .42 * p.size});
  }
  p.sheet.Path(shadow, {.fill = "#2A3160", .opacity = .34, .soft = 3});
}
void Quad(const Pose& p, const Solids& corners, const Hue& color) {
  Points points;
  for (const Solid& q : corners) points.push_back(p(q));
  p.sheet.Path(points, {.fill = color, .stroke = color, .width = 1.2});
}
// Both slopes and the open front of a ridge along x.
void Ridge(const Pose& p, double w, double depth, double z, double h, const Hue& color) {
  Quad(p, {{-w / 2, -depth / 2, z}, {w / 2, -depth / 2, z}, {w / 2, 0, z + h}, {-w / 2, 0, z + h}},
       Tone(color, {0, -1, .9}));
  Quad(p, {{-w / 2, depth / 2, z}, {w / 2, depth / 2, z}, {w / 2, 0, z + h}, {-w / 2, 0, z + h}},
       Tone(color, {0, 1, .8}));
}

}  // namespace

void Sheep(Sheet& s) {
  Shadow(s, 6, 2, 26, 8);
  for (const double x : {-12., -5., 7., 13.}) s.Line({{x, -8}, {x, 1}}, "#4A4460", 4);
  for (const auto& [x, y, r, hue] : {std::tuple{-10., -14., 10., "#D9E2F5"},
                                     {8., -13., 10., "#CFD9F0"},
                                     {-14., -20., 9., "#FFFFFF"},
                                     {-3., -23., 11., "#FFFFFF"},
                                     {9., -21., 9.5, "#F4F7FF"},
                                     {-2., -15., 11., "#F4F7FF"}})
    s.Circle(x, y, r, {.fill = hue});
  s.Ellipse(-23, -20, 6, 7.5, {.fill = "#4A4460"});
  s.Ellipse(-16, -23, 5, 2.6, {.fill = "#5D5677"});
  s.Circle(-21, -27, 4.6, {.fill = "#FFFFFF"});
  s.Circle(-25, -21, 1.3, {.fill = "#FFFFFF"});
}

void Hen(Sheet& s) {
  Shadow(s, 3, 1, 12, 4);
  for (const double x : {-2., 4.}) s.Line({{x, -5}, {x, 1}}, "#F59B2D", 1.8);
  s.Path("M-10,-16 q-2,12 10,12 q12,0 13,-14 q-6,5 -10,3 q-4,-2 -6,-9 q-6,-1 -7,8Z", {.fill = "#FFFDF4"});
  s.Path("M-2,-10 q6,3 10,-4 q-2,8 -8,8Z", {.fill = "#E6D8C2"});
  s.Circle(-6, -21, 5, {.fill = "#FFFDF4"});
  s.Path("M-9,-25 q1,-5 3,-2 q2,-4 3,0 q3,-2 1,2Z", {.fill = "#E8402F"});
  s.Path("M-10.5,-22 l-5,2 l5,1.6Z", {.fill = "#F59B2D"});
  s.Circle(-7.5, -22, 1, {.fill = "#27304F"});
}

void Crab(Sheet& s) {
  Shadow(s, 2, 2, 17, 5);
  for (const double k : {-1., 1.}) {
    for (const double y : {-4., 0., 3.})
      s.Line({{k * 8, y - 4}, {k * 15, y - 5}, {k * 17, y + 1}}, "#D9452F", 2.2);
    s.Line({{k * 8, -8}, {k * 14, -13}}, "#D9452F", 3);
    s.Circle(k * 15, -16, 4.6, {.fill = "#F0654A"});
    s.Path(Points{{k * 15, -16}, {k * 13, -22}, {k * 18, -21}}, {.fill = "#FBDD9C"});
    s.Line({{k * 3, -9}, {k * 4, -14}}, "#D9452F", 1.6);
    s.Circle(k * 4, -15, 2, {.fill = "#27304F"});
  }
  s.Ellipse(0, -5, 11, 7.5, {.fill = s.Ball(.4, .25, .8, {{0, "#FF9A78"}, {.5, "#F0654A"}, {1, "#C23A2C"}})});
}

void Turtle(Sheet& s) {
  Shadow(s, 3, 3, 24, 7);
  for (const auto& [x, y] : {std::pair{-16., -1.}, {13., 0.}, {-10., 4.}, {8., 5.}})
    s.Ellipse(x, y, 7, 4, {.fill = "#6DBF6A"});
  s.Circle(-23, -6, 6, {.fill = "#7FD07A"});
  s.Circle(-25, -7, 1.3, {.fill = "#27304F"});
  s.Ellipse(0, -6, 18, 12, {.fill = s.Ball(.4, .25, .8, {{0, "#D9A05C"}, {.5, "#A8743C"}, {1, "#70482A"}})});
  for (const auto& [x, y] : {std::pair{0., -9.}, {-9., -6.}, {9., -6.}, {0., -2.}})
    s.Ellipse(x, y, 4, 2.8, {.fill = "#F0C47E", .opacity = .7});
}

void Islander(Sheet& s, const Hue& shirt, const Hue& trousers, const Hue& hair, const Hue& hat) {
  constexpr const char* kSkin = "#F2B98A";
  Shadow(s, 7, 2, 15, 4.5);
  for (const double x : {-4., 4.}) {
    s.Line({{x, -13}, {x, -2}}, trousers, 6.5);
    s.Ellipse(x - 1.5, 0, 4.6, 2.6, {.fill = "#6B3F2C"});
  }
  s.Line({{9, -28}, {15, -18}}, Shade(shirt, -.3), 5.5);
  s.Path("M-9,-32 Q0,-37 9,-32 L10,-11 H-10Z",
         {.fill = s.Gradient({-10, 0}, {10, 0}, {{0, Shade(shirt, .35)}, {1, Shade(shirt, -.25)}}),
          .stroke = shirt,
          .width = 1.5});
  s.Line({{-9, -28}, {-16, -36}}, Shade(shirt, .2), 5.5);  // waves
  s.Circle(-17, -38, 3.2, {.fill = kSkin});
  s.Circle(15.5, -16, 3, {.fill = Shade(kSkin, -.2)});
  s.Circle(0, -45, 11.5, {.fill = hair});
  s.Ellipse(-1.5, -43, 9.6, 9.4,
            {.fill = s.Ball(.35, .3, .9, {{0, Shade(kSkin, .4)}, {.6, kSkin}, {1, Shade(kSkin, -.25)}})});
  for (const double x : {-6., 1.5}) s.Circle(x, -43, 1.5, {.fill = "#27304F"});
  s.Path("M-5,-38.5 Q-2,-36 1,-38.5", {.stroke = "#B5604A", .width = 1.5});
  if (hat.empty()) {
    s.Path("M-11,-46 Q-9,-58 2,-57 Q12,-56 11.5,-45 Q4,-52 -11,-46Z", {.fill = hair});
    return;
  }
  s.Ellipse(0, -50, 17, 5, {.fill = Shade(hat, -.2)});
  s.Path("M-9.5,-51 Q-9,-63 0,-63 Q9.5,-63 10,-51 Q0,-47 -9.5,-51Z", {.fill = hat});
  s.Path("M-9.5,-53 Q0,-49 9.8,-53 L10,-51 Q0,-46.5 -9.5,-51Z", {.fill = "#F0654A"});
}

void Whale(Sheet& s) {
  s.Ellipse(0, 8, 92, 26, {.fill = "#BDF6F7", .opacity = .5, .soft = 4});
  s.Path("M-74,6 C-78,-30 -36,-52 6,-46 C44,-42 60,-20 72,4 Q0,22 -74,6Z",
         {.fill = s.Ball(.35, .15, .95, {{0, "#7FC4F2"}, {.45, "#3F8FD0"}, {1, "#2A62A6"}})});
  s.Path("M-74,6 C-66,-6 -30,-8 -4,2 Q-30,14 -74,6Z", {.fill = "#E8F6FF"});
  for (const double x : {-58., -46., -34., -22.})
    s.Line({{x, 1 - (x + 58) * .06}, {x + 9, 8}}, "#9CC4DE", 2, .8);
  s.Circle(-42, -12, 3.4, {.fill = "#1E3A66"});
  s.Circle(-43, -13, 1.2, {.fill = "#FFFFFF"});
  s.Path(
      "M84,2 C82,-18 92,-30 78,-46 C94,-46 100,-38 103,-30 C108,-40 118,-44 130,-42 C114,-30 112,-16 98,4Z",
      {.fill = "#3F8FD0"});
  s.Path("M96,-2 C96,-16 100,-26 103,-30 C108,-40 118,-44 130,-42 C114,-30 112,-16 98,4Z",
         {.fill = "#2F74B8"});
  for (const double k : {-1., 1.})  // it blows
    s.Path("M-14,-48 C-14,-74 " + Number(-14 + k * 10) + ",-88 " + Number(-14 + k * 30) + ",-82 C" +
               Number(-14 + k * 14) + ",-78 " + Number(-14 + k * 6) + ",-66 -14,-48Z",
           {.fill = "#E8FDFF", .opacity = .92});
  for (const auto& [x, w] : {std::pair{-52., 34.}, {18., 52.}, {92., 24.}})
    s.Ellipse(x, 8, w, 5.5, {.fill = "#FFFFFF", .opacity = .85});
}

void Dolphin(Sheet& s) {
  s.Path("M-44,4 C-38,-30 -6,-46 20,-34 C38,-26 42,-8 40,6 C32,-8 18,-14 4,-10 C-14,-6 -30,-2 -44,4Z",
         {.fill = s.Gradient({0, -44}, {0, 6},
                             {{0, "#6FB4E8"}, {.5, "#2F74B4"}, {.78, "#2F74B4"}, {1, "#F4FBFF"}})});
  s.Path("M-4,-40 C2,-56 14,-58 22,-56 C16,-48 16,-42 16,-36Z", {.fill = "#255F9C"});
  s.Path("M-44,4 C-52,2 -56,-2 -58,-6 C-50,-8 -44,-8 -38,-12Z", {.fill = "#2F74B4"});
  s.Circle(-30, -9, 2.2, {.fill = "#1E3A66"});
  for (const double x : {-44., 40.}) {
    s.Ellipse(x, 7, 19, 6, {.fill = "#FFFFFF", .opacity = .9});
    s.Ellipse(x, 8, 30, 10, {.stroke = "#FFFFFF", .width = 2, .opacity = .5});
  }
}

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

void Tent(const Pose& p, const Hue& color) {
  Shadow(p, Box(0, 0, 56, 52), 16);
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
  Shadow(p, Disc(0, 0, 20), 14);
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

void Stall(const Pose& p, const Hue& color) {
  Shadow(p, Box(0, 0, 60, 40), 14);
  for (const double x : {-26., 26.}) Mast(p, x, -16, 0, 50, 3.4, "#C98B4E");
  p.Prism(Box(0, 4, 56, 26, 2), 0, 18, "#C98B4E", {.top = "#EBBC82"});
  const char* const fruits[] = {"#F0654A", "#FFB92E", "#7CCB45", "#FF9A2E", "#B45CF0"};
  for (int k = 0; k < 5; ++k)
    for (const auto& [dx, dy, z] :
         {std::tuple{-3., -4., 20.}, {3., 2., 20.}, {-2., 7., 20.}, {0., 1., 25.}}) {
      const Point at = p(-22 + 11 * k + dx, 2 + dy, z);
      p.sheet.Circle(at.x, at.y, 4 * p.size, {.fill = Shade(fruits[k], -.15)});
      p.sheet.Circle(at.x - 1, at.y - 1.2, 2.2 * p.size, {.fill = Shade(fruits[k], .45)});
    }
  for (const double x : {-26., 26.}) Mast(p, x, 18, 0, 42, 3.4, "#C98B4E");
  for (int k = 0; k < 6; ++k) {
    const double a = -32 + 64. * k / 6, b = a + 64. / 6;
    const Hue hue = Tone(k % 2 ? Hue("#FFFBF0") : color, {0, .5, 1});
    Quad(p, {{a, -20, 56}, {b, -20, 56}, {b, 24, 44}, {a, 24, 44}}, hue);
    const Point l = p(a, 24, 44), r = p(b, 24, 44);
    p.sheet.Path("M" + Number(l.x) + "," + Number(l.y) + " q" + Number((r.x - l.x) * .4) + "," +
                     Number(10 * p.size) + " " + Number(r.x - l.x) + "," + Number(r.y - l.y) + "Z",
                 {.fill = Shade(hue, -.25), .stroke = Shade(hue, -.25), .width = 1});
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
  Shadow(p, Box(0, 0, 74, 30, 8), 8);
  const Points rim = p.Loft(ring(64, 22, 0), ring(82, 36, 16), color, 1.5, {{.72, .86, "#FFF8EA"}});
  p.sheet.Path(rim, {.fill = "#8A5634", .stroke = "#F3DDB2", .width = 4 * p.size});
  for (const double x : {-18., 10.})
    Quad(p, {{x, -15, 13}, {x + 9, -15, 13}, {x + 9, 15, 13}, {x, 15, 13}}, "#E2AC6B");
  Spar(p, {-34, -8, 17}, {36, 10, 19}, 3, "#E2B37C");
}

void Nets(const Pose& p) {
  Shadow(p, Box(0, 0, 84, 8), 12);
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
    Shadow(p.sheet, foot.x + 14 * p.size, foot.y + 3, 16 * p.size, 5 * p.size);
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
  Shadow(p.sheet, ball.x + 4, ball.y + 8, 9, 4);
  p.sheet.Circle(ball.x, ball.y, 8 * p.size,
                 {.fill = p.sheet.Ball(.35, .3, .8, {{0, "#FFFFFF"}, {.5, "#FFF3DC"}, {1, "#D9C8B8"}})});
  p.sheet.Path(Points{{ball.x - 7, ball.y - 3}, {ball.x + 1, ball.y}, {ball.x - 3, ball.y + 7}},
               {.fill = "#F0654A"});
  p.sheet.Path(Points{{ball.x + 2, ball.y - 8}, {ball.x + 8, ball.y - 2}, {ball.x + 1, ball.y}},
               {.fill = "#3E9BDC"});
}

void Castle(const Pose& p) {
  constexpr const char* kSand = "#F2C67F";
  Shadow(p, Box(0, 0, 40, 36), 8);
  p.Prism(Box(0, 0, 36, 32, 4), 0, 10, kSand);
  for (const auto& [x, y, h] :
       {std::tuple{-14., -12., 26.}, {14., -12., 22.}, {-14., 12., 22.}, {0., 0., 36.}, {14., 12., 20.}})
    p.Prism(Disc(x, y, 7, 14), 6, h, kSand, {.taper = .82});
  Mast(p, 0, 0, 36, 50, 1.6);
  Flag(p, 0, 0, 50, "#F0654A", 13, 8);
}

void Lantern(const Pose& p) {
  Shadow(p, Disc(0, 0, 5), 12);
  Mast(p, 0, 0, 0, 52, 4.4, "#8A5634");
  p.sheet.Line({p(0, 0, 50), p(12, 0, 50)}, "#8A5634", 3 * p.size);
  const Point lamp = p(12, 0, 40);
  p.sheet.Circle(lamp.x, lamp.y, 24 * p.size,
                 {.fill = p.sheet.Ball(.5, .5, .5, {{0, "#FFE680AA"}, {1, "#FFE68000"}})});
  p.Prism(Box(12, 0, 8, 8, 1.5, 2), 34, 46, "#FFE27A",
          {.top = "#39405C", .bands = {{0, .14, "#39405C"}, {.86, 1, "#39405C"}}});
}

void Signpost(const Pose& p) {
  Shadow(p, Disc(0, 0, 5), 12);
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
  Shadow(p, Box(0, 0, 40, 14), 8);
  for (const double x : {-16., 16.}) p.Prism(Box(x, 0, 4, 12), 0, 11, "#8A5634");
  p.Prism(Box(0, 0, 42, 14, 1.5, 2), 11, 14, "#E2AC6B");
  for (const double x : {-16., 16.}) Mast(p, x, -6, 14, 28, 3, "#8A5634");
  Spar(p, {-21, -6, 22}, {21, -6, 22}, 5, "#E2AC6B");
  Spar(p, {-21, -6, 28}, {21, -6, 28}, 5, "#E2AC6B");
}

void Lumber(const Pose& p) {
  Shadow(p, Box(0, 0, 66, 34), 10);
  for (const auto& [y, z] : {std::pair{-12., 6.}, {0., 6.}, {12., 6.}, {-6., 16.}, {6., 16.}, {0., 26.}}) {
    Spar(p, {-32, y, z}, {32, y, z}, 12, "#C98B4E");
    const Point end = p(32, y, z + 1);
    p.sheet.Ellipse(end.x + 1, end.y, 5 * p.size, 6 * p.size,
                    {.fill = "#F3D9AC", .stroke = "#A8693C", .width = 1.5});
  }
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

void Cannon(const Pose& p) {
  Shadow(p, Box(0, 0, 44, 24), 10);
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
  Shadow(p, Disc(0, 0, 12), 14);
  p.Prism(Box(0, 0, 28, 28, 2), 0, 6, kMarble);
  p.Prism(Disc(0, 0, 10), 6, h, kMarble,
          {.taper = .9, .bands = {{.3, .33, "#B9A99A"}, {.63, .66, "#B9A99A"}}});
  if (!broken) p.Prism(Box(0, 0, 28, 28, 2), h, h + 7, kMarble);
  const Point ivy = p(4, 9, h * .35);
  for (int k = 0; k < 6; ++k)
    p.sheet.Circle(ivy.x - 7 + k * 3.1, ivy.y + (k % 3) * 7 - k * 2, 4.2 * p.size,
                   {.fill = k % 2 ? "#5DBB4A" : "#3FA34D"});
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
