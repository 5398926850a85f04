#include "tools/draw/Plants.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <tuple>

#include "tools/draw/Nature.h"

namespace varnholt::draw {
namespace {

constexpr double kPi = std::numbers::pi;

void Shadow(Sheet& s, double x, double y, double w, double h) {
  s.Ellipse(x, y, w, h, {.fill = "#2A3C6B", .opacity = .30, .soft = 4});
}

std::string Ball(Sheet& s, const Hue& color) {
  return s.Ball(.34, .26, .80, {{0, Shade(color, .48)}, {.5, color}, {1, Shade(color, -.30)}});
}

void Trunk(Sheet& s, double width, double height, double lean = 0) {
  const std::string bark =
      s.Gradient({-width, 0}, {width, 0}, {{0, "#D9A069"}, {.45, "#A8693C"}, {1, "#6B3F2C"}});
  s.Path(Points{{-width * 1.5, 0},
                {-width * .9, -height * .25},
                {lean - width * .7, -height},
                {lean + width * .7, -height},
                {width * .9, -height * .25},
                {width * 1.6, 0},
                {0, width * .6}},
         {.fill = bark, .stroke = bark, .width = 2});
}

// A long leaf from a root, bent by its own weight.
void Blade(Sheet& s, Point root, double degrees, double length, double wide, const Hue& color) {
  const double a = degrees * kPi / 180, c = std::cos(a), d = std::sin(a);
  const Point tip{root.x + c * length, root.y - d * length * .9 + length * .22 * std::abs(c)};
  const Point middle{root.x + c * length * .5, root.y - d * length * .62 - length * .12};
  const auto at = [](Point q) { return Number(q.x) + "," + Number(q.y); };
  const auto half = [&](double side, const Hue& hue) {
    s.Path("M" + at(root) + " Q" +
               at({middle.x - d * wide * side, middle.y - std::abs(c) * wide * side - wide * .2 * side}) +
               " " + at(tip) + " Q" + at(middle) + " " + at(root) + "Z",
           {.fill = hue, .stroke = hue, .width = 1});
  };
  half(-1, Shade(color, -.28));
  half(1, Shade(color, .18));
}

}  // namespace

void Pine(Sheet& s, double h, const Hue& color) {
  Shadow(s, h * .2, h * .04, h * .34, h * .11);
  Trunk(s, h * .045, h * .3);
  // Skirts of needles, each smaller and lighter than the one below.
  for (int k = 0; k < 4; ++k) {
    const double foot = -h * (.14 + .19 * k), w = h * (.30 - .058 * k), top = foot - h * (.36 - .03 * k);
    const Hue c = Shade(color, -.30 + .16 * k);
    Points skirt{{0, top}};
    constexpr int n = 9;
    for (int i = 0; i <= n; ++i) {
      const double t = double(i) / n, x = w * (1 - 2 * t);
      skirt.push_back({x, foot + h * .05 * std::sin(kPi * t) + (i % 2 ? h * .035 : 0)});
    }
    s.Path(skirt, {.fill = s.Gradient({-w, 0}, {w, 0}, {{0, Shade(c, .45)}, {.45, c}, {1, Shade(c, -.4)}}),
                   .stroke = Shade(c, -.1),
                   .width = 2});
  }
}

void FanPalm(Sheet& s, double h, double lean) {
  Shadow(s, h * .34, h * .08, h * .36, h * .13);
  Trunk(s, h * .05, h * .72, h * lean);
  for (int k = 1; k < 7; ++k)
    s.Line({{h * lean * k / 7 - h * .035, -h * .72 * k / 7}, {h * lean * k / 7 + h * .035, -h * .72 * k / 7}},
           "#6B3F2C", 2, .5);
  struct Fan {
    double degrees, reach, tone;
  };
  const Point top{h * lean, -h * .74};
  for (const Fan& f : {Fan{20, .34, -.35},
                       {160, .34, -.15},
                       {90, .30, -.25},
                       {-8, .30, -.30},
                       {188, .30, .05},
                       {55, .36, -.08},
                       {125, .36, .2},
                       {90, .14, .1}}) {
    const double a = f.degrees * kPi / 180;
    const Point middle{top.x + std::cos(a) * h * f.reach, top.y - std::sin(a) * h * f.reach * .72 + h * .04};
    s.Line({top, middle}, Shade("#7FAE3A", f.tone), 3.4);
    const double r = h * .17;
    Points fan;
    constexpr int n = 11;
    for (int i = 0; i <= n; ++i) {
      const double b = a + (double(i) / n - .5) * 4.1, long_ = i % 2 ? .74 : 1;
      fan.push_back({middle.x + std::cos(b) * r * long_, middle.y - std::sin(b) * r * long_ * .82});
    }
    fan.push_back({middle.x - std::cos(a) * r * .2, middle.y + std::sin(a) * r * .2});
    const Hue c = Shade("#5DBB4A", f.tone);
    s.Path(fan, {.fill = Ball(s, c), .stroke = c, .width = 1.5});
    for (int i = 0; i <= n; i += 2) s.Line({middle, fan[std::size_t(i)]}, Shade(c, .5), 1.2, .5);
  }
}

void Canopy(Sheet& s, double h) {
  Shadow(s, h * .3, h * .08, h * .56, h * .17);
  Trunk(s, h * .07, h * .62);
  s.Line({{0, -h * .36}, {-h * .26, -h * .62}}, "#A8693C", h * .05);
  s.Line({{0, -h * .40}, {h * .27, -h * .64}}, "#7A4A2E", h * .05);
  struct Leaves {
    double x, y, r, tone;
  };
  for (const Leaves& l : {Leaves{-.38, -.58, .13, -.5},
                          {.38, -.60, .13, -.6},
                          {0, -.58, .17, -.6},
                          {-.22, -.60, .16, -.5},
                          {.21, -.60, .16, -.55},
                          {-.44, -.70, .15, -.10},
                          {.44, -.71, .14, -.38},
                          {-.24, -.78, .19, .05},
                          {.24, -.78, .18, -.22},
                          {0, -.80, .21, -.05},
                          {-.13, -.92, .16, .24},
                          {.12, -.92, .15, .02}}) {
    const Hue c = Shade("#3DAA58", l.tone);
    s.Circle(l.x * h, l.y * h, l.r * h, {.fill = Ball(s, c)});
  }
  for (const double x : {-.34, -.12, .2, .36})  // creepers
    s.Path("M" + Number(x * h) + "," + Number(-h * .56) + " q4," + Number(h * .08) + " -2," +
               Number(h * (.14 + .1 * std::abs(x))),
           {.stroke = "#5DB84A", .width = 3, .more = "stroke-linecap=\"round\""});
}

void Fern(Sheet& s, double size, const Hue& color) {
  Shadow(s, 8 * size, 3 * size, 34 * size, 10 * size);
  for (const auto& [degrees, tone] : {std::pair{20., -.4},
                                      {160., -.2},
                                      {50., -.25},
                                      {130., 0.},
                                      {5., -.1},
                                      {175., .1},
                                      {90., -.1},
                                      {70., .05},
                                      {112., .2}})
    Blade(s, {0, 0}, degrees, (degrees > 40 && degrees < 140 ? 44 : 38) * size, 13 * size,
          Shade(color, tone));
}

void Reeds(Sheet& s, double size) {
  Dice dice(5);
  Shadow(s, 6 * size, 2 * size, 26 * size, 7 * size);
  for (int k = 0; k < 13; ++k) {
    const double x = (k - 6) * 3.6 * size, lean = (k - 6) * 2.2 * size + dice.In(-4, 4),
                 h = dice.In(30, 58) * size;
    s.Path("M" + Number(x - 2) + "," + Number(dice.In(-2, 3)) + " Q" + Number(x) + "," + Number(-h * .6) +
               " " + Number(x + lean) + "," + Number(-h) + " Q" + Number(x + 3) + "," + Number(-h * .5) +
               " " + Number(x + 3) + ",2Z",
           {.fill = Shade("#8CCB4A", dice.In(-.45, .35))});
    if (k % 4 == 2) s.Line({{x + lean * .9, -h * .92}, {x + lean, -h * 1.12}}, "#9A6238", 5 * size);
  }
}

void Cactus(Sheet& s, double size) {
  Shadow(s, 16 * size, 3 * size, 30 * size, 8 * size);
  const auto arm = [&](const Points& way, double width) {
    Points q;
    for (const Point& p : way) q.push_back({p.x * size, p.y * size});
    s.Line(q, "#2F8F5B", width * size);
    for (Point& p : q) p.x -= width * .14 * size;
    s.Line(q, "#57B86B", width * .6 * size);
    for (Point& p : q) p.x -= width * .12 * size;
    s.Line(q, "#9BE08A", width * .12 * size);
  };
  arm({{12, -26}, {26, -28}, {27, -46}}, 11);
  arm({{-10, -18}, {-24, -20}, {-25, -40}}, 11);
  arm({{0, -4}, {0, -64}}, 19);
  for (const Point& q : Points{{0, -75}, {27, -53}}) {
    for (int k = 0; k < 5; ++k)
      s.Circle((q.x + 4 * std::cos(k * 1.257)) * size, (q.y + 3 * std::sin(k * 1.257)) * size, 3.4 * size,
               {.fill = "#FF7FA8"});
    s.Circle(q.x * size, q.y * size, 2.4 * size, {.fill = "#FFE27A"});
  }
}

void Mushrooms(Sheet& s, double size) {
  Shadow(s, 8 * size, 3 * size, 26 * size, 7 * size);
  for (const auto& [x, y, r] : {std::tuple{-13., -4., 9.}, {12., -3., 8.}, {0., 2., 14.}}) {
    s.Box((x - r * .32) * size, (y - r * 1.1) * size, r * .64 * size, r * 1.2 * size, r * .25 * size,
          {.fill = "#FFF3DC"});
    const double top = (y - r * 1.0) * size;
    s.Path("M" + Number((x - r) * size) + "," + Number(top) + " a" + Number(r * size) + "," +
               Number(r * .95 * size) + " 0 0 1 " + Number(2 * r * size) + ",0 q" + Number(-r * size) + "," +
               Number(r * .45 * size) + " " + Number(-2 * r * size) + ",0Z",
           {.fill = Ball(s, "#F0563F")});
    for (const auto& [dx, dy] : {std::pair{-.4, -.35}, {.25, -.5}, {.5, -.15}})
      s.Ellipse((x + dx * r) * size, top + dy * r * size, r * .17 * size, r * .13 * size,
                {.fill = "#FFF8EA"});
  }
}

void Log(Sheet& s) {
  Shadow(s, 8, 8, 48, 12);
  s.Line({{-34, -10}, {30, 2}}, "#7A4A2E", 24);
  s.Line({{-35, -13}, {29, -1}}, "#B97B45", 15);
  s.Line({{-34, -17}, {26, -6}}, "#E0AE78", 4, .8);
  s.Ellipse(33, 2, 9, 12, {.fill = "#F0D2A0", .stroke = "#9A6238", .width = 3});
  s.Ellipse(33, 2, 4, 6, {.stroke = "#C98B4E", .width = 2});
  s.Ellipse(-18, -20, 14, 5, {.fill = "#74CB48"});
  Tuft(s, -8, 6, 1.1, "#6DBF48");
}

void Stump(Sheet& s) {
  Shadow(s, 8, 3, 28, 8);
  s.Path("M-24,3 Q-15,-4 -15,-20 H15 Q15,-4 25,3 Q0,12 -24,3Z",
         {.fill = s.Gradient({-20, 0}, {20, 0}, {{0, "#D9A069"}, {.45, "#A8693C"}, {1, "#6B3F2C"}})});
  s.Ellipse(0, -20, 15, 7, {.fill = "#F0D2A0", .stroke = "#C98B4E", .width = 2});
  s.Ellipse(0, -20, 7, 3, {.stroke = "#C98B4E", .width = 1.6});
  Tuft(s, 20, 4, .9, "#6DBF48");
}

void Boulders(Sheet& s, const Hue& stone, unsigned seed) {
  Dice dice(seed);
  const auto rock = [&](double x, double y, double size) {
    Shadow(s, x + 12 * size, y + 4 * size, 36 * size, 11 * size);
    const double tall = dice.In(.85, 1.35), skew = dice.In(-6, 6);
    const auto face = [&](Points corners, double tone) {
      for (Point& q : corners) q = {x + (q.x - q.y * skew / 40) * size, y + q.y * tall * size};
      const Hue hue = Shade(stone, tone);
      s.Path(corners, {.fill = hue, .stroke = hue, .width = 4 * size});
    };
    face({{-30, 2}, {-26, -18}, {-8, -34}, {12, -31}, {27, -12}, {31, 3}, {10, 9}, {-14, 9}}, -.38);
    face({{-30, 2}, {-26, -18}, {-8, -34}, {-2, -14}, {-14, 9}}, .05);
    face({{-26, -18}, {-8, -34}, {12, -31}, {4, -17}, {-2, -14}}, .55);
    face({{-2, -14}, {4, -17}, {12, -31}, {27, -12}, {18, -6}}, -.12);
    s.Ellipse(x - 10 * size, y - 25 * tall * size, 12 * size, 4 * size, {.fill = "#86CF52", .opacity = .8});
  };
  rock(-16, -12, 1.15);
  rock(26, -2, .8);
  rock(-4, 8, .5);
  Tuft(s, -34, 2, 1, "#6DBF48");
  Tuft(s, 44, 6, .8, "#6DBF48");
}

void FlowerBed(Sheet& s, const Hue& color, const Hue& other, unsigned seed) {
  Dice dice(seed);
  s.Ellipse(2, 4, 46, 16, {.fill = "#3F8F38", .opacity = .5, .soft = 2});
  std::vector<Point> places;
  for (int i = 0; i < 16; ++i) {
    const double a = dice.In(0, 6.28), r = std::sqrt(dice.In(0, 1));
    places.push_back({r * 40 * std::cos(a), r * 13 * std::sin(a)});
  }
  std::sort(places.begin(), places.end(), [](Point a, Point b) { return a.y < b.y; });
  for (const Point& q : places) {
    s.Line({{q.x, q.y}, {q.x + 1, q.y - 10}}, "#3FA34D", 2.4);
    s.Ellipse(q.x - 3, q.y - 3, 5, 2.4, {.fill = "#5DBB4A"});
    const Hue& petals = dice.In(0, 1) < .7 ? color : other;
    for (int k = 0; k < 5; ++k)
      s.Circle(q.x + 1 + 4 * std::cos(k * 1.257), q.y - 12 + 3.2 * std::sin(k * 1.257), 3.2,
               {.fill = k < 2 ? Shade(petals, -.2) : petals});
    s.Circle(q.x + 1, q.y - 12, 2.2, {.fill = "#FFD84A"});
  }
}

}  // namespace varnholt::draw
