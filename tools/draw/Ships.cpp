#include "tools/draw/Ships.h"

#include <algorithm>
#include <cmath>
#include <functional>
#include <numbers>

#include "tools/draw/Hull.h"
#include "tools/draw/Parts.h"

namespace varnholt::draw {
namespace {

constexpr double kPi = std::numbers::pi;
constexpr const char *kCloth = "#FFF8E8", *kStripe = "#FF8A5C", *kWall = "#FFF8EA", *kRoof = "#F0654A",
                     *kLamp = "#FFD873", *kLampFrame = "#7A432C";

// What stands on a deck is drawn from far to near, whichever way the ship looks.
void FarToNear(const Pose& p, std::vector<std::function<void()>> fromStern) {
  if (!p.Sees(1, 0)) std::reverse(fromStern.begin(), fromStern.end());
  for (auto& part : fromStern) part();
}

}  // namespace

void Skiff(const Pose& p) {
  DrawHull(p, {.length = 108,
               .beam = 62,
               .height = 27,
               .color = "#F0654A",
               .rail = "#FFE3A8",
               .boot = "#FFF3D9",
               .sheer = 17,
               .sheerAft = 5,
               .flare = .8,
               .bulwark = 9,
               .fine = 1.25});
  p.Prism(Box(-30, 0, 11, 42, 2), 20, 25, "#C98B4E");
  Barrel(p, -8, -12, 19);
  Crate(p, -10, 12, 19, 15);
  Spar(p, {18, 0, 40}, {-50, -26, 42}, 4);
  Mast(p, 18, 0, 18, 146, 5.5);
  Sail(
      p,
      [](double u, double v) {
        const double w = std::max(0.0, 1 - v);
        return Solid{
            15 - 66 * u * w,
            -2 - 26 * u * w -
                13 * std::sin(kPi * std::min(1.0, .12 + .8 * v)) * std::sin(kPi * u) * std::pow(w, .4),
            46 + 94 * v - 3 * u * (1 - v)};
      },
      kCloth, kStripe, 6);
  Sail(
      p,
      [](double u, double v) {
        const double w = std::max(0.0, 1 - v);
        return Solid{54 - 34 * u * w - 34 * v, -8 * std::sin(kPi * u) * w, 42 + 78 * v};
      },
      "#FFF1D2", "", 3);
  Flag(p, 18, 0, 146, "#2FB8A6", 24, 13);
}

void Tug(const Pose& p) {
  const Hull hull = DrawHull(p, {.length = 172,
                                 .beam = 96,
                                 .height = 44,
                                 .color = "#2C8FDC",
                                 .rail = "#FFF1D0",
                                 .boot = "#E8574A",
                                 .sheer = 26,
                                 .sheerAft = 4,
                                 .flare = .84,
                                 .bulwark = 11,
                                 .stern = .82,
                                 .fine = 1.5,
                                 .bands = {{.78, .88, "#FFF6E3"}}});
  const int near = p.Sees(0, 1) ? 1 : -1;
  for (const double t : {.16, .36, .56})  // old tyres as fenders
    for (const auto& [k, hue] : {std::pair{1., "#2A2F45"}, {.78, "#47506B"}, {.42, "#20243A"}}) {
      Points tyre;
      for (const Point& q : Disc(0, 0, 1, 18))
        tyre.push_back(p(hull.Skin(t + .046 * k * q.x, .54 + .20 * k * q.y, near)));
      p.sheet.Path(tyre, {.fill = hue});
    }
  Contact(p, Box(-20, 0, 84, 60, 10), 34, .4, 5, 6);
  p.Prism(Box(-20, 0, 80, 58, 12), 33, 74, kWall, {.bands = {{0, .16, "#F7B538"}}});
  for (const double x : {-44., -20., 4.}) Window(p, x, 29.4 * near, 57, 14, 15, Side::Y);
  if (p.Sees(1, 0)) {
    for (const double y : {-14., 14.}) Window(p, 20.4, y, 57, 14, 15, Side::X);
  } else {
    LifeRing(p, -60.6, 0, 56, 8, Side::X);
  }
  p.Prism(Box(-20, 0, 88, 66, 14), 74, 79, kRoof);
  FarToNear(
      p, {[&] {
            Contact(p, Disc(-44, 0, 15), 79, .35, 4, 4);
            p.Prism(Disc(-44, 0, 14.5), 79, 132, "#FFA62B",
                    {.top = "#39405C", .taper = .92, .bands = {{.58, .78, "#FFF6E3"}, {.84, 1, "#4A5270"}}});
          },
          [&] {
            Contact(p, Box(-2, 0, 34, 46, 8), 79, .35, 4, 4);
            p.Prism(Box(-2, 0, 34, 46, 8), 79, 106, kWall);
            Window(p, -2, 23.4 * near, 94, 22, 13, Side::Y);
            if (p.Sees(1, 0)) Window(p, 15.4, 0, 94, 32, 13, Side::X);
            p.Prism(Box(-2, 0, 46, 58, 11), 106, 112, kRoof);
            Mast(p, 4, 0, 112, 150, 3.6);
            Flag(p, 4, 0, 150, "#FFC93C", 26, 14);
          }});
  Barrel(p, 46, 16, 38, 8, 17);
}

void Galleon(const Pose& p) {
  const Hull hull = DrawHull(p, {.length = 272,
                                 .beam = 128,
                                 .height = 74,
                                 .color = "#B56B3C",
                                 .deck = "#E8B676",
                                 .rail = "#FFC93C",
                                 .boot = "#8A4A36",
                                 .sheer = 34,
                                 .sheerAft = 20,
                                 .flare = .84,
                                 .rake = .88,
                                 .bulwark = 13,
                                 .stern = .80,
                                 .fine = 1.35,
                                 .bands = {{.29, .303, "#7E3F28"},
                                           {.303, .318, "#D18A55"},
                                           {.39, .403, "#7E3F28"},
                                           {.403, .418, "#D18A55"},
                                           {.50, .54, "#FFC93C"},
                                           {.54, .80, "#2C8FDC"},
                                           {.80, .84, "#FFC93C"},
                                           {.90, .91, "#7E3F28"}}});
  const bool ahead = p.Sees(1, 0);
  const int near = p.Sees(0, 1) ? 1 : -1;
  for (const double t : {.17, .28, .39, .50, .61})  // gun ports follow the skin
    for (const auto& [k, hue] : {std::pair{1., "#FFC93C"}, {.74, "#33304A"}}) {
      Points port;
      for (const Point& q : Box(0, 0, 2, 2, .4, 2))
        port.push_back(p(hull.Skin(t + q.x * .021 * k, .67 + q.y * .085 * k, near)));
      p.sheet.Path(port, {.fill = hue, .stroke = hue, .width = .8});
    }
  const auto aft = [](double share, double k = 1, double forward = 0) {
    Points ring;
    for (const Solid& q : HullRing(272, 128, 0, 1.35, .80))
      if (q.x <= -136 + 272 * share) ring.push_back({q.x + forward, q.y * k});
    return ring;
  };
  const auto castle = [&] {
    Contact(p, aft(.33), 80, .4, 8, 8);
    p.Prism(aft(.30), 80, 112, "#B56B3C",
            {.top = "#E8B676", .taper = 1.02, .bands = {{0, .12, "#FFC93C"}, {.84, 1, "#FFC93C"}}});
    p.Prism(aft(.20, .88, 2), 112, 142, "#C77B45",
            {.top = "#F0C084", .taper = 1.03, .bands = {{.82, 1, "#FFC93C"}}});
    const auto lamp = [&](double x, double y, double z, double w, double h, Side side) {
      Window(p, x, y, z, w, h, side, kLamp, kLampFrame);
    };
    lamp(-120, near * 50, 126, 10, 15, Side::Y);
    lamp(-100, near * 53, 126, 10, 15, Side::Y);
    lamp(-118, near * 57, 96, 10, 14, Side::Y);
    lamp(-96, near * 60.5, 96, 10, 14, Side::Y);
    lamp(-74, near * 63, 96, 10, 14, Side::Y);
    if (ahead) {
      lamp(-54, 0, 97, 17, 24, Side::X);
    } else {
      for (const double y : {-33., -11., 11., 33.}) lamp(-137.5, y, 96, 13, 16, Side::X);
      for (const double y : {-26., 0., 26.}) lamp(-134.5, y, 126, 13, 15, Side::X);
    }
    for (const double y : {-40., 40.}) {
      Mast(p, -130, y, 142, 158, 3, "#C98A1E");
      const Point at = p(-130, y, 164);
      p.sheet.Circle(at.x, at.y, 6.5 * p.size, {.fill = "#E08A1E"});
      p.sheet.Circle(at.x - 1, at.y - 1, 4.6 * p.size, {.fill = "#FFE680"});
    }
  };
  const auto square = [](double x, double w, double z0, double z1, double belly) -> Cloth {
    return [=](double u, double v) {
      const double k = std::sin(kPi * (v * .80 + .08)), h = std::sin(kPi * u);
      return Solid{x + belly * k * (.35 + .65 * h), (u - .5) * 2 * w * (1 - .2 * v),
                   z0 + (z1 - z0) * v + 12 * h * (1 - v)};
    };
  };
  const auto rig = [&](double x, double foot, double w, double top, double lower, bool emblem) {
    const auto shrouds = [&](int side) {
      for (const double k : {-14., 0., 14.})
        Rope(p, {x + k, side * 58., 78}, {x, 0, lower + (top - lower) * .60}, 1.6);
    };
    shrouds(-near);
    Mast(p, x, 0, foot, top, 9);
    double z = lower;
    for (int i = 0; i < 2; ++i) {
      const double k = i ? .68 : 1, z1 = z + (top - lower) * (i ? .33 : .55);
      std::vector<Emblem> star;
      if (emblem && !i && ahead) {
        const auto placed = [](Points ring, double du, double dv) {
          for (Point& q : ring) q = {.5 + q.x * du, .5 + q.y * dv};
          return ring;
        };
        star = {{placed(Disc(0, 0, 1), .235, .30), "#E8553F"},
                {placed(Disc(0, 0, 1), .195, .25), "#FF8A5C"},
                {placed(Star(0, 0, 1, .52), .165, .21), "#FFE07A"}};
      }
      Sail(p, square(x + 5, w * k, z + 3, z1, 36 * k), kCloth, i ? kStripe : "", 7, 2, star);
      Spar(p, {x + 4, -w * k * .90, z1 + 2}, {x + 4, w * k * .90, z1 + 2}, 6.5);
      if (!i)
        p.Prism(Disc(x, 0, 11, 18), z1 + 5, z1 + 16, "#9A6238",
                {.top = "#6B4030", .taper = 1.15, .bands = {{.7, 1, "#E2B37C"}}});
      z = z1 + 12;
    }
    if (!ahead) shrouds(near);
    Flag(p, x, 0, top, "#E1543F", 36, 19);
  };
  FarToNear(
      p,
      {castle, [&] { rig(-38, 70, 62, 270, 128, false); },
       [&] {
         Crate(p, 2, -22 * near, 62, 24);
         Crate(p, 4, 6 * near, 62, 22, "#C98B4E");
         Barrel(p, 30, -30 * near, 62, 9, 19);
       },
       [&] { rig(52, 62, 68, 304, 112, true); },
       [&] {
         Spar(p, {112, 0, 92}, {186, 0, 126}, 8);
         Rope(p, {186, 0, 126}, {52, 0, 205}, 1.6);
         if (ahead) return;  // from there it would hide the emblem
         Sail(
             p,
             [](double u, double v) {
               const double w = std::max(0.0, 1 - v);
               return Solid{172 - 82 * v - 52 * u * w, -9 * std::sin(kPi * u) * w, 124 + 58 * v - 16 * u * w};
             },
             kCloth, kStripe, 4);
       }});
}

void Freighter(const Pose& p) {
  constexpr const char* kHull = "#2FA07F";
  const std::vector<Hue> boxes{"#F0654A", "#F7B538", "#2C8FDC", "#FFF1D0", "#8E5BD0"};
  DrawHull(p, {.length = 300,
               .beam = 118,
               .height = 58,
               .color = kHull,
               .deck = "#C9D3DE",
               .rail = "#FFF1D0",
               .boot = "#B8402F",
               .sheer = 26,
               .sheerAft = 6,
               .bulwark = 9,
               .stern = .86,
               .fine = 1.5,
               .bands = {{.80, .88, "#FFF6E3"}}});
  const bool ahead = p.Sees(1, 0);
  const int near = p.Sees(0, 1) ? 1 : -1;
  FarToNear(
      p, {[&] {
            Contact(p, Box(-106, 0, 50, 86, 8), 50, .4, 6, 6);
            p.Prism(Box(-106, 0, 48, 86, 8), 50, 112, kWall, {.bands = {{0, .1, "#F7B538"}}});
            for (const double z : {70., 94.}) {
              for (const double x : {-118., -96.}) Window(p, x, near * 43.4, z, 12, 12, Side::Y);
              if (ahead)
                for (const double y : {-28., 0., 28.}) Window(p, -81.6, y, z, 16, 12, Side::X);
            }
            p.Prism(Box(-106, 0, 58, 112, 10), 112, 118, kRoof);
            p.Prism(Box(-100, 0, 34, 96, 7), 118, 140, kWall);
            Window(p, -100, near * 48.4, 129, 22, 12, Side::Y);
            if (ahead) Window(p, -82.6, 0, 129, 74, 12, Side::X);
            p.Prism(Box(-100, 0, 44, 106, 9), 140, 145, kRoof);
            p.Prism(Disc(-122, 0, 12), 118, 168, kHull,
                    {.top = "#39405C", .taper = .92, .bands = {{.55, .75, "#FFF6E3"}, {.84, 1, "#39405C"}}});
          },
          [&] {
            struct Stack {
              double x, y;
              int height;
            };
            std::vector<Stack> stacks{{83, 0, 1}};
            for (const auto& [x, h] : {std::pair{-48., 2}, {-4., 3}, {40., 2}})
              for (const double y : {-27., 27.}) stacks.push_back({x, y, h});
            std::sort(stacks.begin(), stacks.end(),
                      [&](const Stack& a, const Stack& b) { return p.Depth(a.x, a.y) < p.Depth(b.x, b.y); });
            for (const Stack& stack : stacks)
              for (int k = 0; k < stack.height; ++k) {
                const int which = int(stack.x + 60) / 44 * 2 + (stack.y > 0) + k * 3;
                const Hue& hue = boxes[std::size_t(which) % boxes.size()];
                const double z = 50 + k * 26 + (stack.x > 60 ? 4 : 0);
                p.Prism(Box(stack.x, stack.y, 41, 50, 2), z, z + 25, hue);
                for (const double u : {-12., -4., 4., 12.})
                  p.sheet.Line({p(stack.x + u, stack.y + near * 25.4, z + 4),
                                p(stack.x + u, stack.y + near * 25.4, z + 21)},
                               Shade(hue, -.5), 2 * p.size, .5);
              }
          }});
  Mast(p, 128, 0, 70, 120, 4);
  Flag(p, 128, 0, 120, "#FFC93C", 26, 14);
}

}  // namespace varnholt::draw
