#include "tools/draw/Crest.h"

#include <cmath>
#include <numbers>

#include "tools/draw/Effects.h"
#include "tools/draw/Interface.h"
#include "tools/draw/Nature.h"
#include "tools/draw/Ships.h"

namespace varnholt::draw {
namespace {

constexpr double kRing = 300;

void Ring(Sheet& s) {
  s.Circle(0, 14, kRing + 4, {.fill = "#0B3F66", .opacity = .4, .soft = 10});
  s.Circle(0, 5, kRing, {.fill = "#8A4A12"});
  s.Circle(0, 0, kRing,
           {.fill = s.Gradient({-200, -240}, {200, 240}, {{0, "#FFF3B0"}, {.4, "#FFC93C"}, {1, "#E08A1E"}})});
  s.Circle(0, 0, kRing - 40, {.fill = "#A8620F"});
  for (int k = 0; k < 16; ++k) {
    const double a = (k + .5) * std::numbers::pi / 8, r = kRing - 19;
    s.Circle(r * std::cos(a) + 1.5, r * std::sin(a) + 3, 8, {.fill = "#B5700F"});
    s.Circle(r * std::cos(a), r * std::sin(a), 7, {.fill = "#FFEFA8"});
  }
}

}  // namespace

void Waves(Sheet& s, double y, double height, const Hue& color) {
  std::string way = "M-320," + Number(y);
  for (int k = 0; k < 8; ++k) way += " q40," + Number(-height) + " 80,0";
  s.Path(
      way + " V320 H-320Z",
      {.fill = s.Down(y - height, y + 130, {{0, Shade(color, .35)}, {.5, color}, {1, Shade(color, -.3)}})});
  s.Path(way, {.stroke = "#FFFFFF", .width = 5, .opacity = .75});
}

void ShipInRing(Sheet& s) {
  Ring(s);
  s.OpenClip(Disc(0, 0, kRing - 46, 90));
  s.Circle(0, 0, kRing, {.fill = s.Down(-260, 120, {{0, "#5FC8F0"}, {.6, "#B8F1F5"}, {1, "#FFF6D8"}})});
  s.OpenAt(0, 20, 1, 1);
  Rays(s, 340);
  s.Close();
  Cloud(s, -190, -60, .55, 2);
  Cloud(s, 215, -20, .48, 5);
  Waves(s, 92, 34, "#25B9DA");
  Waves(s, 136, 38, "#1199CE");
  s.Close();

  const Ship ship = Galleon();
  const Pose pose(s, -6, 146, 90, 1.78);
  // Her masts stand out over the ring, her hull stays in it.
  s.Open("clip-path=\"" +
         s.Clip(Outline(Disc(0, 0, kRing - 46, 90)) +
                Outline(Points{{-380, -420}, {380, -420}, {380, 100}, {-380, 100}})) +
         "\"");
  ship.Draw(pose, ship.dress);
  s.Close();

  s.OpenClip(Disc(0, 0, kRing - 46, 90));
  Waves(s, 208, 40, "#0F86C4");
  s.Close();
}

void Crest(Sheet& s) {
  ShipInRing(s);
  Ribbon(s, 0, 216, 560, 112, "#E8553F");
}

}  // namespace varnholt::draw
