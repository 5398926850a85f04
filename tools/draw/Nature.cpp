#include "tools/draw/Nature.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <tuple>

namespace varnholt::draw {
namespace {

constexpr double kPi = std::numbers::pi;
constexpr const char* kShadow = "#2A3C6B";

double Area(const Points& p) {
  double sum = 0;
  for (std::size_t i = 0; i < p.size(); ++i) {
    const Point& before = p[(i + p.size() - 1) % p.size()];
    sum += before.x * p[i].y - p[i].x * before.y;
  }
  return sum / 2;
}

}  // namespace

Points Smooth(const Points& p, int steps) {
  Points curve;
  const std::size_t m = p.size();
  for (std::size_t i = 0; i < m; ++i) {
    const Point &a = p[(i + m - 1) % m], &b = p[i], &c = p[(i + 1) % m], &e = p[(i + 2) % m];
    for (int k = 0; k < steps; ++k) {
      const double t = double(k) / steps;
      const auto at = [t](double a1, double b1, double c1, double e1) {
        return .5 * (2 * b1 + (-a1 + c1) * t + (2 * a1 - 5 * b1 + 4 * c1 - e1) * t * t +
                     (-a1 + 3 * b1 - 3 * c1 + e1) * t * t * t);
      };
      curve.push_back({at(a.x, b.x, c.x, e.x), at(a.y, b.y, c.y, e.y)});
    }
  }
  return curve;
}

Points Wobble(const Points& curve, double height, double often, unsigned seed, bool downOnly) {
  Dice dice(seed);
  const std::size_t n = curve.size();
  const double phase = dice.In(0, 6);
  double way = 0;
  Points out;
  for (std::size_t i = 0; i < n; ++i) {
    const Point &a = curve[(i + n - 1) % n], &b = curve[(i + 1) % n];
    const double l = std::max(1e-9, std::hypot(b.x - a.x, b.y - a.y));
    const Point normal{(b.y - a.y) / l, -(b.x - a.x) / l};
    way += l / 2;
    double w = height * (std::abs(std::sin(way * often + phase)) * 1.2 +
                         .35 * std::sin(way * often * .37 + phase * 2));
    if (downOnly) w *= std::abs(normal.y);
    out.push_back({curve[i].x + normal.x * w, curve[i].y + normal.y * w});
  }
  return out;
}

Points Clockwise(Points curve) {
  if (Area(curve) <= 0) std::reverse(curve.begin(), curve.end());
  return curve;
}

Points Cliff(Sheet& s, Points foot, double h, const Hue& rock, const Hue& grass, double lip, unsigned seed,
             bool facets) {
  foot = Clockwise(std::move(foot));
  const std::size_t n = foot.size();
  Points top, shadow;
  for (const Point& q : foot) {
    top.push_back({q.x, q.y - h});
    shadow.push_back({q.x + 16, q.y + 12});
  }
  Dice dice(seed);
  s.Path(shadow, {.fill = "#4A3A6A", .opacity = .30, .soft = 10});

  // The wall shows where the foot runs to the left: that side faces us.
  const auto faces = [&](std::size_t i) { return foot[(i + 1) % n].x < foot[i].x; };
  for (std::size_t start = 0; start < n; ++start) {
    if (!faces(start) || faces((start + n - 1) % n)) continue;
    Points low{foot[start]}, high{top[start]};
    for (std::size_t i = start; faces(i) && low.size() <= n; i = (i + 1) % n) {
      low.push_back(foot[(i + 1) % n]);
      high.push_back(top[(i + 1) % n]);
    }
    const double right = low.front().x, left = low.back().x;
    Points wall = low;
    wall.insert(wall.end(), high.rbegin(), high.rend());
    const std::string fill = s.Gradient(
        {left, 0}, {right, 0},
        {{0, Shade(rock, .42)}, {.35, Shade(rock, .12)}, {.7, Shade(rock, -.12)}, {1, Shade(rock, -.42)}});
    s.Path(wall, {.fill = fill, .stroke = fill, .width = 2});
    if (facets) {
      // Upright wedges, lit on one side and dark on the other, make it rock instead of cake.
      s.OpenClip(wall);
      for (std::size_t k = 0; k + 1 < low.size();) {
        const std::size_t next = std::min(low.size() - 1, k + std::size_t(dice.In(2, 5.99)));
        const double deep = dice.In(.35, 1);
        const auto at = [&](std::size_t i) { return high[i].y + (low[i].y - high[i].y) * deep; };
        const Point tip{low[k].x * .55 + low[next].x * .45, at(k)};
        s.Path(Points{high[k], high[next], {low[next].x * .7 + low[k].x * .3, at(next)}, tip},
               {.fill = Shade(rock, dice.In(-.55, -.2)), .opacity = .38});
        s.Path(Points{high[next], {(high[k].x + high[next].x) / 2, (high[k].y + high[next].y) / 2}, tip},
               {.fill = Shade(rock, .6), .opacity = .35});
        k = next;
      }
      for (const auto& [v, opacity] : {std::pair{.38, .22}, {.68, .16}}) {
        Points layer;
        for (std::size_t i = 0; i < low.size(); ++i)
          layer.push_back({low[i].x, high[i].y + (low[i].y - high[i].y) * v + dice.In(-2, 2)});
        s.Line(layer, Shade(rock, -.6), 2.5, opacity);
      }
      s.Close();
    }
    if (lip > 0) {
      Points under = high;
      for (auto q = high.rbegin(); q != high.rend(); ++q) under.push_back({q->x, q->y + h * .30});
      s.Path(under, {.fill = "#3B2A55", .opacity = .28, .soft = 2});
    }
  }
  if (lip > 0) {
    Points hanging;
    for (const Point& q : top) hanging.push_back({q.x, q.y + lip * .55});
    s.Path(Wobble(hanging, lip * .9, .085, seed, true),
           {.fill = Shade(grass, -.42), .stroke = Shade(grass, -.42), .width = 3});
  }
  const auto [left, right] =
      std::minmax_element(top.begin(), top.end(), [](Point a, Point b) { return a.x < b.x; });
  const auto [upper, lower] =
      std::minmax_element(top.begin(), top.end(), [](Point a, Point b) { return a.y < b.y; });
  const std::string meadow = s.Gradient({left->x, upper->y}, {left->x + (right->x - left->x) * .6, lower->y},
                                        {{0, Shade(grass, .38)}, {.45, grass}, {1, Shade(grass, -.16)}});
  const Points edge = lip > 0 ? Wobble(top, lip * .35, .085, seed, true) : top;
  s.Path(edge, {.fill = meadow, .stroke = meadow, .width = 2});
  s.OpenClip(edge);
  s.Path(edge, {.stroke = Shade(grass, .75), .width = 7, .opacity = .75});
  s.Close();
  return edge;
}

void Tuft(Sheet& s, double x, double y, double size, const Hue& color) {
  for (const auto& [dx, dy, k] : {std::tuple{-5., -8., -.2}, {5., -9., 0.}, {0., -13., .25}}) {
    const auto n = [size](double base, double d) { return Number(base + d * size); };
    s.Path("M" + n(x, -3) + "," + Number(y) + " Q" + n(x, dx * .4) + "," + n(y, dy * .6) + " " + n(x, dx) +
               "," + n(y, dy) + " Q" + n(x, dx * .6 + 2) + "," + n(y, dy * .4) + " " + n(x, 3) + "," +
               Number(y) + "Z",
           {.fill = Shade(color, k)});
  }
}

// One palm leaf: a bent rib, a feathered edge, a light upper half.
static void Frond(Sheet& s, double x, double y, double degrees, double length, double droop, const Hue& color,
                  double wide = .17) {
  constexpr int n = 12;
  const double a = degrees * kPi / 180;
  Points rib;
  for (int i = 0; i <= n; ++i) {
    const double t = double(i) / n;
    rib.push_back({x + std::cos(a) * length * t * (1 - .10 * t),
                   y + std::sin(a) * length * t + droop * length * t * t});
  }
  Points upper, lower;
  for (int i = 0; i <= n; ++i) {
    const double t = double(i) / n;
    const Point &p = rib[std::size_t(std::max(0, i - 1))], &q = rib[std::size_t(std::min(n, i + 1))];
    const double l = std::max(1e-9, std::hypot(q.x - p.x, q.y - p.y));
    const Point along{(q.x - p.x) / l, (q.y - p.y) / l}, across{-along.y, along.x};
    const double w =
        length * wide * std::pow(std::sin(kPi * std::min(1.0, t * .86 + .10)), .8) * (1 - t * .25);
    const double side = across.y > 0 ? 1 : -1, notch = i % 2 ? 1 : .62;
    const Point& r = rib[std::size_t(i)];
    upper.push_back({r.x - across.x * side * w * .62 * notch + along.x * w * .35,
                     r.y - across.y * side * w * .62 * notch + along.y * w * .35});
    lower.push_back({r.x + across.x * side * w * notch + along.x * w * .45,
                     r.y + across.y * side * w * notch + along.y * w * .45});
  }
  const auto half = [&](const Points& edge, const Hue& hue) {
    Points outline{rib[0]};
    outline.insert(outline.end(), edge.begin() + 1, edge.end());
    outline.insert(outline.end(), rib.rbegin(), rib.rend());
    s.Path(outline, {.fill = hue, .stroke = hue, .width = 1.5});
  };
  half(lower, Shade(color, -.32));
  half(upper, Shade(color, .12));
  rib.pop_back();
  s.Line(rib, Shade(color, .65), std::max(1.2, length * .022));
}

void Palm(Sheet& s, double x, double y, double h, double lean, unsigned seed, const Hue& color) {
  Dice dice(seed);
  const double tipX = x + h * lean, tipY = y - h, shadeX = x + h * .42, shadeY = y + h * .10;
  s.Open("opacity=\".30\"");
  s.Line({{x, y}, {x + h * .25, y + h * .05}, {shadeX, shadeY}}, kShadow, h * .06);
  for (int k = 0; k < 7; ++k) {
    const double a = (k * 51 + 20) * kPi / 180, L = h * .40, c = std::cos(a) * L, d = std::sin(a) * L;
    const auto at = [&](double dx, double dy) { return Number(shadeX + dx) + "," + Number(shadeY + dy); };
    s.Path("M" + at(0, 0) + " Q" + at(c * .6 - 6, d * .28 - 7) + " " + at(c, d * .45) + " Q" +
               at(c * .5 + 6, d * .25 + 7) + " " + at(0, 0) + "Z",
           {.fill = kShadow, .soft = 2});
  }
  s.Close();
  constexpr int kRings = 9;
  const auto trunk = [&](double t) { return Point{x + (tipX - x) * std::pow(t, 1.6), y + (tipY - y) * t}; };
  for (int i = 0; i < kRings; ++i) {
    const Point a = trunk(double(i) / kRings), b = trunk((i + 1.12) / kRings);
    const double wa = h * (.085 - .035 * i / kRings), wb = wa * .86;
    const std::string bark =
        s.Gradient({a.x - wa, 0}, {a.x + wa, 0}, {{0, "#E9B878"}, {.4, "#B97B45"}, {1, "#74452F"}});
    s.Path(Points{{a.x - wa, a.y}, {a.x + wa, a.y}, {b.x + wb, b.y}, {b.x - wb, b.y}},
           {.fill = bark, .stroke = bark, .width = 1.4});
    s.Line({{a.x - wa * .8, a.y - 1}, {a.x + wa * .9, a.y - 1}}, "#5E3628", 1.4, .55);
  }
  struct Leaf {
    double degrees, droop, tone;
  };
  const double L = h * .56;
  for (const Leaf& leaf : {Leaf{-150, .55, -.25}, {-35, .6, -.35}, {-95, .35, -.1}})
    Frond(s, tipX, tipY, leaf.degrees + dice.In(-8, 8), L * .86, leaf.droop, Shade(color, leaf.tone), .19);
  for (const auto& [dx, dy] : {std::pair{-6., 6.}, {5., 8.}, {0., 2.}}) {
    const Point nut{tipX + dx * h / 130, tipY + dy * h / 130};
    s.Circle(nut.x, nut.y, h * .042, {.fill = "#7A4A2C"});
    s.Circle(nut.x - 2, nut.y - 2, h * .016, {.fill = "#D9A469"});
  }
  for (const Leaf& leaf : {Leaf{15, .75, -.22},
                           {168, .62, .12},
                           {-10, .5, -.05},
                           {-172, .45, .25},
                           {60, .55, -.15},
                           {125, .45, .02},
                           {-60, .45, .15},
                           {-122, .40, .32}})
    Frond(s, tipX, tipY, leaf.degrees + dice.In(-7, 7), L * dice.In(.9, 1.05), leaf.droop,
          Shade(color, leaf.tone));
}

void Bush(Sheet& s, double x, double y, double size, const Hue& color, const Hue& berries) {
  Dice dice(1);
  s.Ellipse(x + 10 * size, y + 3 * size, 34 * size, 11 * size, {.fill = kShadow, .opacity = .28, .soft = 2});
  struct Leaves {
    double dx, dy, r, tone;
  };
  for (const Leaves& l : {Leaves{-18, -8, 15, -.30},
                          {17, -8, 15, -.42},
                          {0, -16, 18, -.15},
                          {-9, -9, 14, 0},
                          {9, -7, 13, -.2}}) {
    const Hue c = Shade(color, l.tone);
    s.Circle(x + l.dx * size, y + l.dy * size, l.r * size,
             {.fill = s.Ball(.35, .28, .8, {{0, Shade(c, .5)}, {.45, c}, {1, Shade(c, -.35)}})});
  }
  if (berries.empty()) return;
  for (int i = 0; i < 6; ++i) {
    const double bx = x + dice.In(-22, 20) * size, by = y + dice.In(-26, -3) * size;
    s.Circle(bx, by, 3.6 * size, {.fill = berries});
    s.Circle(bx - 1, by - 1.2, 1.3 * size, {.fill = "#fff", .opacity = .9});
  }
}

void Tree(Sheet& s, double h, const Hue& color, const Hue& fruit) {
  s.Ellipse(h * .26, h * .05, h * .40, h * .14, {.fill = kShadow, .opacity = .30, .soft = 4});
  const std::string bark =
      s.Gradient({-h * .07, 0}, {h * .07, 0}, {{0, "#D9A069"}, {.45, "#A8693C"}, {1, "#6B3F2C"}});
  const auto n = [h](double value) { return Number(value * h); };
  s.Path("M" + n(-.085) + ",0 Q" + n(-.04) + "," + n(-.12) + " " + n(-.045) + "," + n(-.45) + " H" + n(.045) +
             " Q" + n(.04) + "," + n(-.12) + " " + n(.09) + ",0 Q0," + n(.035) + " " + n(-.085) + ",0Z",
         {.fill = bark});
  struct Leaves {
    double x, y, r, tone;
  };
  // From the dark underside up to the crown, which catches the light.
  for (const Leaves& l : {Leaves{.20, -.42, .17, -.55},
                          {-.19, -.42, .17, -.42},
                          {.01, -.40, .17, -.50},
                          {.25, -.60, .18, -.34},
                          {-.25, -.60, .18, -.12},
                          {.02, -.58, .22, -.18},
                          {.12, -.78, .18, -.10},
                          {-.10, -.80, .19, .12}}) {
    const Hue c = Shade(color, l.tone);
    s.Circle(l.x * h, l.y * h, l.r * h,
             {.fill = s.Ball(.34, .26, .80, {{0, Shade(c, .48)}, {.5, c}, {1, Shade(c, -.30)}})});
  }
  if (fruit.empty()) return;
  for (const Point& q :
       Points{{-.22, -.62}, {.02, -.48}, {.21, -.58}, {-.05, -.78}, {.13, -.74}, {-.14, -.44}}) {
    s.Circle(q.x * h, q.y * h, h * .036, {.fill = fruit});
    s.Circle(q.x * h - h * .010, q.y * h - h * .012, h * .012, {.fill = "#FFFFFF", .opacity = .85});
  }
}

void Rock(Sheet& s, double x, double y, double size, bool inWater) {
  constexpr const char* kStone = "#B9A79A";
  if (inWater) {
    s.Ellipse(x, y + 2 * size, 38 * size, 15 * size, {.fill = "#fff", .opacity = .75});
    s.Ellipse(x, y + 3 * size, 48 * size, 20 * size, {.stroke = "#fff", .width = 2.5 * size, .opacity = .4});
  } else {
    s.Ellipse(x + 10 * size, y + 3 * size, 34 * size, 11 * size,
              {.fill = kShadow, .opacity = .28, .soft = 2});
  }
  const auto face = [&](Points corners, double tone) {
    for (Point& q : corners) q = {x + q.x * size, y + q.y * size};
    const Hue hue = Shade(kStone, tone);
    s.Path(corners, {.fill = hue, .stroke = hue, .width = 3 * size});
  };
  face({{-30, 2}, {-26, -18}, {-8, -32}, {12, -30}, {27, -12}, {31, 3}, {10, 9}, {-14, 9}}, -.35);
  face({{-30, 2}, {-26, -18}, {-8, -32}, {-2, -14}, {-14, 9}}, .05);
  face({{-26, -18}, {-8, -32}, {12, -30}, {4, -17}, {-2, -14}}, .55);
  face({{-2, -14}, {4, -17}, {12, -30}, {27, -12}, {18, -6}}, -.12);
}

const std::vector<Solid> kHighCloud{{-128, 14, 34}, {-88, -8, 50}, {-30, -38, 66},
                                    {44, -30, 58},  {98, -4, 46},  {138, 16, 28},
                                    {-58, 14, 46},  {10, 8, 60},   {66, 14, 46}};
const std::vector<Solid> kLongCloud{{-190, 18, 22}, {-150, 6, 34}, {-98, -10, 44}, {-38, 2, 38},
                                    {22, -16, 50},  {84, -2, 42},  {136, 8, 32},   {178, 18, 20},
                                    {-70, 16, 34},  {50, 18, 36}};
const std::vector<Solid> kSmallCloud{{-62, 8, 26}, {-24, -14, 38}, {26, -6, 34}, {54, 9, 27}, {2, 10, 32}};

void Cloud(Sheet& s, double x, double y, double size, unsigned seed, std::vector<Solid> balls) {
  Dice dice(seed);
  for (Solid& b : balls) b = {b.x + dice.In(-9, 9), b.y + dice.In(-7, 7), b.z * dice.In(.92, 1.08)};
  for (const Solid& b : balls)
    s.Circle(x + b.x * size + 2, y + (b.y + 12) * size, b.z * size, {.fill = "#A5CFEF"});
  for (const Solid& b : balls)
    s.Circle(x + b.x * size, y + b.y * size, b.z * size,
             {.fill = s.Ball(.40, .32, .72,
                             {{0, "#FFFFFF"}, {.62, "#FFFFFF"}, {.86, "#EEF7FE"}, {1, "#D3E8F8"}})});
}

void Gull(Sheet& s, double x, double y, double size) {
  s.OpenAt(x, y, size, size);
  s.Path("M-4,2 C-16,-18 -34,-20 -46,-12 C-32,-10 -18,2 -6,8Z", {.fill = "#DCE9F5"});
  s.Path("M-46,-12 C-40,-17 -34,-18 -28,-17 L-36,-10Z", {.fill = "#4A5674"});
  s.Path("M-10,6 C-4,-4 10,-4 20,1 L27,4 L19,6 C10,12 -4,12 -16,9Z", {.fill = "#FFFFFF"});
  s.Path("M20,1 L29,4 L20,6Z", {.fill = "#FFA62B"});
  s.Path("M0,4 C4,-20 24,-30 40,-26 C28,-18 18,0 8,8Z", {.fill = "#FFFFFF"});
  s.Path("M40,-26 C32,-28 26,-27 20,-24 L28,-17Z", {.fill = "#4A5674"});
  s.Circle(17, 2, 1.5, {.fill = "#27304F"});
  s.Close();
}

void Flowers(Sheet& s, double x, double y, const Hue& color, unsigned seed, int count, double spread) {
  Dice dice(seed);
  for (int i = 0; i < count; ++i) {
    const double fx = x + dice.In(-spread, spread), fy = y + dice.In(-spread * .45, spread * .45),
                 r = dice.In(3.2, 4.6);
    s.Ellipse(fx + 2, fy + r + 1, r * 1.2, r * .5, {.fill = "#2F7A35", .opacity = .5});
    for (int k = 0; k < 5; ++k)
      s.Circle(fx + r * .8 * std::cos(k * 1.257), fy + r * .62 * std::sin(k * 1.257), r * .58,
               {.fill = color});
    s.Circle(fx, fy, r * .5, {.fill = "#FFC93C"});
  }
}

void Glint(Sheet& s, double x, double y, double w, double opacity) {
  const auto lens = [&](double from, double to, double up, double middle, double down, double strength) {
    s.Path("M" + Number(from) + "," + Number(middle) + " Q" + Number((from + to) / 2) + "," + Number(up) +
               " " + Number(to) + "," + Number(middle) + " Q" + Number((from + to) / 2) + "," + Number(down) +
               " " + Number(from) + "," + Number(middle) + "Z",
           {.fill = "#FFFFFF", .opacity = strength});
  };
  lens(x - w, x + w, y - w * .16, y, y + w * .10, opacity);
  lens(x - w * .2, x + w * .9, y + w * .24, y + w * .34, y + w * .42, opacity * .6);
}

}  // namespace varnholt::draw
