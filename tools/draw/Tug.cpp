#include "tools/draw/Parts.h"
#include "tools/draw/Ships.h"

namespace varnholt::draw {
namespace {

constexpr const char* kWall = "#FFF8EA";

void Rig(const Pose& p, const Hull& hull, const Dress& dress) {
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
  p.Prism(Box(-20, 0, 88, 66, 14), 74, 79, dress.trim);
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
            p.Prism(Box(-2, 0, 46, 58, 11), 106, 112, dress.trim);
            Mast(p, 4, 0, 112, 150, 3.6);
            Flag(p, 4, 0, 150, dress.flag, 26, 14);
          }});
  Coil(p, 52, 0, 38, 10);
  if (dress.loaded) {
    Crate(p, 40, -20, 36, 18);
    Treasure(p, 46, 10, 37, 27);
  }
}

}  // namespace

Ship Tug() {
  return {"tug",
          380,
          360,
          1.42,
          {.length = 172,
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
           .bands = {{.78, .88, "#FFF6E3"}}},
          {.flag = "#FFC93C", .trim = "#F0654A"},
          Rig};
}

}  // namespace varnholt::draw
