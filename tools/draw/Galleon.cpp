#include <algorithm>
#include <cmath>
#include <numbers>

#include "tools/draw/Parts.h"
#include "tools/draw/Ships.h"

namespace varnholt::draw {
namespace {

constexpr double kPi = std::numbers::pi;
constexpr const char* kCloth = "#FFF8E8";
constexpr const char* kLamp = "#FFD873";
constexpr const char* kLampFrame = "#7A432C";

void Rig(const Pose& p, const Hull& hull, const Dress& dress) {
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
    for (const double y : {-40., 40.}) Lantern(p, -130, y, 142);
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
      Sail(p, square(x + 5, w * k, z + 3, z1, 36 * k), kCloth, i ? dress.trim : "", 7, 2, star);
      Spar(p, {x + 4, -w * k * .90, z1 + 2}, {x + 4, w * k * .90, z1 + 2}, 6.5);
      if (!i)
        p.Prism(Disc(x, 0, 11, 18), z1 + 5, z1 + 16, "#9A6238",
                {.top = "#6B4030", .taper = 1.15, .bands = {{.7, 1, "#E2B37C"}}});
      z = z1 + 12;
    }
    if (!ahead) shrouds(near);
    Flag(p, x, 0, top, dress.flag, 36, 19);
  };
  FarToNear(
      p,
      {castle, [&] { rig(-38, 70, 62, 270, 128, false); },
       [&] {
         Hatch(p, 6, 0, 61, 42, 40);
         Coil(p, -6, 42 * near, 62, 9);
         if (!dress.loaded) return;
         Crate(p, 0, -14 * near, 63, 24);
         Crate(p, 4, 12 * near, 63, 22, "#C98B4E");
         Crate(p, 2, -2 * near, 84, 19, "#E0A862");
         Treasure(p, 30, -30 * near, 62, 32);
         Barrel(p, 26, 34 * near, 62, 9, 19);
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
             kCloth, dress.trim, 4);
       }});
}

}  // namespace

Ship Galleon() {
  return {"galleon",
          620,
          620,
          1.5,
          {.length = 272,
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
                     {.90, .91, "#7E3F28"}}},
          {.flag = "#E1543F", .trim = "#FF8A5C"},
          Rig};
}

}  // namespace varnholt::draw
