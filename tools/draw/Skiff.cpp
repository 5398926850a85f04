#include <algorithm>
#include <cmath>
#include <numbers>

#include "tools/draw/Parts.h"
#include "tools/draw/Ships.h"

namespace varnholt::draw {
namespace {

constexpr double kPi = std::numbers::pi;
constexpr const char* kCloth = "#FFF8E8";

void Rig(const Pose& p, const Hull&, const Dress& dress) {
  p.Prism(Box(-30, 0, 11, 42, 2), 20, 25, "#C98B4E");
  Coil(p, 36, 0, 24, 7);
  if (dress.loaded) {
    Crate(p, -12, -12, 19, 14);
    Treasure(p, -4, 8, 19, 21);
  }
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
      kCloth, dress.trim, 6);
  Sail(
      p,
      [](double u, double v) {
        const double w = std::max(0.0, 1 - v);
        return Solid{54 - 34 * u * w - 34 * v, -8 * std::sin(kPi * u) * w, 42 + 78 * v};
      },
      "#FFF1D2", "", 3);
  Flag(p, 18, 0, 146, dress.flag, 24, 13);
}

}  // namespace

Ship Skiff() {
  return {"skiff",
          240,
          280,
          1.35,
          {.length = 108,
           .beam = 62,
           .height = 27,
           .color = "#F0654A",
           .rail = "#FFE3A8",
           .boot = "#FFF3D9",
           .sheer = 17,
           .sheerAft = 5,
           .flare = .8,
           .bulwark = 9,
           .fine = 1.25},
          {.flag = "#2FB8A6", .trim = "#FF8A5C"},
          Rig};
}

}  // namespace varnholt::draw
