#include "tools/draw/Rewards.h"

#include <cmath>
#include <numbers>

#include "tools/draw/Crest.h"
#include "tools/draw/Nature.h"
#include "tools/draw/Ships.h"

namespace varnholt::draw {

void GreatRays(Sheet& s, double r) {
  for (const double middle : {15., 45., 75.}) {
    const auto at = [&](double degrees) {
      const double a = degrees * std::numbers::pi / 180;
      return Point{r * std::cos(a), r * std::sin(a)};
    };
    const Point far = at(middle);
    const std::string light = s.Gradient({0, 0}, far, {{0, "#FFFFFF"}, {.4, "#FFF6C8C0"}, {1, "#FFF0A000"}});
    s.Path(Points{{0, 0}, at(middle - 6.5), at(middle + 6.5)}, {.fill = light, .soft = 3});
  }
}

void ShipsWheel(Sheet& s, double r) {
  const auto ring = [&](double at, double width) {
    s.Circle(0, 5, at, {.stroke = "#4A2616", .width = width + 14});
    s.Circle(0, 0, at,
             {.stroke = s.Down(-at, at, {{0, "#F0B878"}, {.5, "#C98048"}, {1, "#9A5A30"}}), .width = width});
    s.Circle(0, 0, at + width * .28, {.stroke = "#FFDFAE", .width = 4, .opacity = .6});
  };
  for (int k = 0; k < 8; ++k) {
    s.OpenAt(0, 0, 1, 1, 45 * k);
    s.Box(-17, -r + 4, 34, r * .36, 17, {.fill = "#4A2616"});
    s.Box(-12, -r * .74, 24, r * .7, 4, {.fill = "#4A2616"});
    s.Box(-7, -r * .74, 14, r * .7, 4, {.fill = "#C98048"});
    s.Ellipse(0, -r + 40, 23, 40, {.fill = "#4A2616"});
    s.Ellipse(0, -r + 40, 18, 35,
              {.fill = s.Gradient({-18, 0}, {18, 0}, {{0, "#F7C48A"}, {.5, "#D08C50"}, {1, "#9A5A30"}})});
    s.Close();
  }
  ring(r * .66, r * .13);
  for (int k = 0; k < 8; ++k) {
    const double a = (k + .5) * std::numbers::pi / 4;
    s.Circle(r * .66 * std::cos(a), r * .66 * std::sin(a), 9, {.fill = "#8A4A12"});
    s.Circle(r * .66 * std::cos(a), r * .66 * std::sin(a) - 1.5, 7, {.fill = "#FFD65C"});
  }
}

void SailingAlone(Sheet& s, double r) {
  s.Circle(0, 8, r + 3, {.fill = "#0B1F42", .opacity = .5, .soft = 6});
  s.Circle(0, 0, r, {.fill = "#7A4210"});
  s.Circle(0, 0, r - 4,
           {.fill = s.Gradient({-r * .7, -r * .8}, {r * .7, r * .8},
                               {{0, "#FFF3B0"}, {.4, "#FFC93C"}, {1, "#E08A1E"}})});
  s.Circle(0, 0, r - 26, {.fill = "#A8620F"});
  const Points glass = Disc(0, 0, r - 31, 90);
  s.OpenClip(glass);
  s.Circle(0, 0, r, {.fill = s.Down(-r, r * .4, {{0, "#5FC8F0"}, {.7, "#B8F1F5"}, {1, "#FFF6D8"}})});
  Cloud(s, -r * .55, -r * .3, .38, 2);
  Cloud(s, r * .6, -r * .42, .32, 5);
  Waves(s, r * .28, 26, "#25B9DA");
  Waves(s, r * .48, 30, "#1199CE");
  s.Close();
  const Ship ship = Skiff();
  // Her mast stands out over the ring, her hull stays in it.
  s.Open("clip-path=\"" +
         s.Clip(Outline(glass) + Outline(Points{{-r, -r * 1.5}, {r, -r * 1.5}, {r, r * .3}, {-r, r * .3}})) +
         "\"");
  ship.Draw(Pose(s, -4, r * .6, 90, r / 92), ship.dress);
  s.Close();
  s.OpenClip(glass);
  Waves(s, r * .86, 30, "#0F86C4");
  s.Close();
}

void BlueprintSheet(Sheet& s, double w, double h) {
  s.Box(-w / 2 + 6, -h / 2 + 16, w - 12, h, 12, {.fill = "#0B1F42", .opacity = .5, .soft = 8});
  s.Box(-w / 2 - 5, -h / 2 - 5, w + 10, h + 10, 16, {.fill = "#123A75"});
  s.Box(-w / 2, -h / 2, w, h, 12, {.fill = s.Down(-h / 2, h / 2, {{0, "#4C9BEA"}, {1, "#2A66BE"}})});
  std::string lines;
  for (double x = -w / 2 + 38; x < w / 2 - 20; x += 38)
    lines += "M" + Number(x) + "," + Number(-h / 2 + 4) + "V" + Number(h / 2 - 4);
  for (double y = -h / 2 + 38; y < h / 2 - 20; y += 38)
    lines += "M" + Number(-w / 2 + 4) + "," + Number(y) + "H" + Number(w / 2 - 4);
  s.Path(lines, {.stroke = "#BFE0FF", .width = 2, .opacity = .35});
  s.Box(-w / 2 + 18, -h / 2 + 18, w - 36, h - 36, 6, {.stroke = "#E4F2FF", .width = 4, .opacity = .85});
  for (const double y : {-h / 2, h / 2}) {  // both ends still curl
    s.Box(-w / 2 - 18, y - 19, w + 36, 42, 20, {.fill = "#123A75"});
    s.Box(-w / 2 - 13, y - 15, w + 26, 33, 16,
          {.fill = s.Down(y - 15, y + 18, {{0, "#A9D4FF"}, {.4, "#5FA8F0"}, {1, "#2A62B5"}})});
  }
}

}  // namespace varnholt::draw
