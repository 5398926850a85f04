#include "tools/draw/Effects.h"

#include <cmath>
#include <numbers>

namespace varnholt::draw {

void Puff(Sheet& s, double r) {
  struct Ball {
    double x, y, r;
  };
  for (const auto& [dark, color] : {std::pair{true, "#C9D6E8"}, {false, "#FFFFFF"}})
    for (const Ball& b : {Ball{-.34, .16, .52}, {.32, .20, .48}, {.02, -.22, .60}})
      s.Circle(r * b.x + (dark ? r * .05 : 0), r * b.y + (dark ? r * .10 : 0), r * b.r,
               {.fill = dark ? std::string(color)
                             : s.Ball(.38, .30, .75, {{0, "#FFFFFF"}, {.6, "#FBFDFF"}, {1, "#E2EBF6"}})});
}

void Foam(Sheet& s, double r) {
  s.Ellipse(0, 0, r, r * .57, {.stroke = "#FFFFFF", .width = r * .10, .opacity = .9});
  s.Ellipse(0, 0, r * .78, r * .44, {.stroke = "#DDFBFF", .width = r * .05, .opacity = .55});
}

void Splash(Sheet& s) {
  for (const double m : {-1., 1.})
    for (const double k : {1., .66, .36}) {
      const double x = m * 34 * k, top = -38 * (1.3 - k);
      s.Path("M0,6 Q" + Number(x * .5) + "," + Number(top - 6) + " " + Number(x) + "," + Number(top) + " Q" +
                 Number(x * .6) + "," + Number(top + 12) + " 0,6Z",
             {.fill = k > .5 ? "#FFFFFF" : "#D6F6FF", .opacity = .92});
      s.Circle(x * 1.12, top - 7, 4.4 * k, {.fill = "#FFFFFF"});
    }
}

void Leaf(Sheet& s) {
  s.Path("M-16,6 C-10,-12 8,-14 17,-6 C10,8 -6,14 -16,6Z", {.fill = "#5DBB46"});
  s.Path("M-16,6 C-10,-12 8,-14 17,-6Z", {.fill = "#A2E065"});
}

void Confetti(Sheet& s, const Hue& color) {
  s.Box(-9, -6, 18, 12, 3, {.fill = color});
  s.Box(-9, -6, 18, 5, 2.5, {.fill = Shade(color, .5)});
}

void Rays(Sheet& s, double r) {
  const std::string light = s.Ball(.5, .5, .5, {{0, "#FFFFFF"}, {.35, "#FFF6C8D0"}, {1, "#FFF0A000"}});
  std::string rays;  // one outline, so that the light fades from its middle
  for (int k = 0; k < 12; ++k) {
    const auto at = [&](double turn, double length) {
      const double a = (k + turn) * std::numbers::pi / 6;
      return Number(length * std::cos(a)) + "," + Number(length * std::sin(a));
    };
    rays += "M0,0L" + at(-.22, r) + "L" + at(.22, r) + "Z";
  }
  s.Path(rays, {.fill = light});
}

}  // namespace varnholt::draw
