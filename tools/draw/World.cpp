#include "tools/draw/World.h"

#include <algorithm>
#include <cmath>
#include <fmt/format.h>
#include <map>

#include "tools/draw/Islands.h"
#include "tools/draw/Nature.h"
#include "tools/draw/Pose.h"

namespace varnholt::draw {
namespace {

// Light on the sea bed: soft cells are cut out of the whole field, and what stays is a thin web, thicker at
// its knots.
std::string Web(double left, double top, double w, double h, unsigned seed) {
  constexpr double kCell = 96, kThin = .955, kFlat = .46;
  Dice dice(seed);
  const int columns = int(w / kCell) + 4, rows = int(h / kFlat / kCell) + 4;
  std::map<std::pair<int, int>, Point> middles;
  for (int i = 0; i < columns; ++i)
    for (int j = 0; j < rows; ++j)
      middles[{i, j}] = {(i - 1.5 + dice.In(-.42, .42)) * kCell, (j - 1.5 + dice.In(-.42, .42)) * kCell};
  std::string web = fmt::format("M{},{}h{}v{}h{}Z", left, top, w, h, -w);
  for (const auto& [at, c] : middles) {
    const auto [i, j] = at;
    if (i == 0 || i == columns - 1 || j == 0 || j == rows - 1) continue;
    // What lies nearer to this middle than to any neighbour's.
    Points cell{{c.x - 2 * kCell, c.y - 2 * kCell},
                {c.x + 2 * kCell, c.y - 2 * kCell},
                {c.x + 2 * kCell, c.y + 2 * kCell},
                {c.x - 2 * kCell, c.y + 2 * kCell}};
    for (int di = -2; di <= 2; ++di)
      for (int dj = -2; dj <= 2; ++dj) {
        const auto other = middles.find({i + di, j + dj});
        if (other == middles.end() || (di == 0 && dj == 0)) continue;
        const Point o = other->second, m{(c.x + o.x) / 2, (c.y + o.y) / 2}, n{o.x - c.x, o.y - c.y};
        Points kept;
        for (std::size_t k = 0; k < cell.size(); ++k) {
          const Point &p = cell[(k + cell.size() - 1) % cell.size()], &q = cell[k];
          const double a = (p.x - m.x) * n.x + (p.y - m.y) * n.y, b = (q.x - m.x) * n.x + (q.y - m.y) * n.y;
          if ((a > 0) != (b > 0)) {
            const double t = a / (a - b);
            kept.push_back({p.x + (q.x - p.x) * t, p.y + (q.y - p.y) * t});
          }
          if (b <= 0) kept.push_back(q);
        }
        cell = std::move(kept);
      }
    if (cell.size() < 3) continue;
    Point center{0, 0};
    for (const Point& q : cell)
      center = {center.x + q.x / double(cell.size()), center.y + q.y / double(cell.size())};
    for (Point& q : cell)
      q = {left + center.x + (q.x - center.x) * kThin, top + (center.y + (q.y - center.y) * kThin) * kFlat};
    const auto half = [&](std::size_t k) {
      const Point &a = cell[k], &b = cell[(k + 1) % cell.size()];
      return Number((a.x + b.x) / 2) + "," + Number((a.y + b.y) / 2);
    };
    web += "M" + half(cell.size() - 1);
    for (std::size_t k = 0; k < cell.size(); ++k)
      web += "Q" + Number(cell[k].x) + "," + Number(cell[k].y) + " " + half(k);
    web += "Z";
  }
  return web;
}

}  // namespace

void Sea(Sheet& s, double left, double top, double w, double h) {
  s.Box(left, top, w, h, 0,
        {.fill = s.Down(0, 3400,
                        {{0, "#A5F0EE"},
                         {.08, "#5FDCE4"},
                         {.20, "#25B9DA"},
                         {.37, "#1199CE"},
                         {.56, "#0D7DC0"},
                         {.78, "#0C72B6"},
                         {1, "#0A62A6"}})});
  Dice dice(4);
  const std::vector<Hue> streams{"#3FC4E0", "#52D2E4", "#0A5FA0"};
  for (int i = 0; i < 150; ++i) {
    const double y = dice.In(200, top + h), k = .5 + std::min(y, 1920.) / 1920;
    const std::size_t color = std::size_t(dice.In(0, y < 900 ? 1.99 : 2.99));  // dark ones only in deep water
    s.Ellipse(dice.In(left, left + w), y, dice.In(120, 260) * k, dice.In(24, 54) * k,
              {.fill = streams[color], .opacity = .20, .soft = 16});
  }
  for (const Land& land : AllLands()) Shallows(s, land);
}

void SeaLight(Sheet& s, double w, double h, unsigned seed) {
  s.Define(fmt::format(
      "<mask id=\"calm\"><rect x=\"{}\" y=\"{}\" width=\"{}\" height=\"{}\" fill=\"{}\"/></mask>", -w / 2,
      -h / 2, w, h, s.Ball(.5, .5, .5, {{0, "#FFFFFFFF"}, {.5, "#FFFFFF99"}, {1, "#FFFFFF00"}})));
  s.Path(Web(-w / 2, -h / 2, w, h, seed),
         {.fill = "#BDF6F7", .opacity = .21, .more = "fill-rule=\"evenodd\" mask=\"url(#calm)\""});
}

void Islet(Sheet& s) {
  const Points beach =
      Smooth({{-150, 10}, {-90, -28}, {0, -40}, {100, -30}, {160, 0}, {120, 34}, {10, 46}, {-100, 38}});
  s.Path(beach, {.stroke = "#C9FBF3", .width = 46, .opacity = .7, .soft = 6});
  s.Path(beach, {.stroke = "#FFFFFF", .width = 9});
  s.Path(beach, {.fill = "#FBDD9C"});
  Cliff(s, Smooth({{-100, 6}, {-50, -20}, {20, -28}, {100, -14}, {116, 6}, {50, 26}, {-50, 24}}), 26,
        "#D9A06A", "#83CF4E", 7, 5);
  Palm(s, -30, -18, 96, -.2, 2);
  Palm(s, 22, -22, 116, .16, 4);
  Rock(s, 74, -12, .8, false);
}

void Wake(Sheet& s) {
  const Pose p(s, 0, 0, -90, 1.35);
  constexpr double L = 108, B = 62, kFar = 230;
  const Point near = p(-L / 2, 0), far = p(-L / 2 - kFar, 0);
  const auto fade = [&](const char* strong, const char* weak) {
    return s.Gradient(
        near, far,
        {{0, std::string("#FFFFFF") + strong}, {.45, std::string("#E6FFFF") + weak}, {1, "#DFFFFF00"}});
  };
  s.Path(Points{p(-L * .40, -B * .42), p(-L / 2 - kFar * .8, -B * .75), p(-L / 2 - kFar, 0),
                p(-L / 2 - kFar * .8, B * .75), p(-L * .40, B * .42)},
         {.fill = fade("80", "39")});
  for (const double k : {-1., 1.})
    s.Path(Points{p(-L * .1, k * B * .60), p(-L / 2 - kFar * .5, k * B * 1.02), p(-L / 2 - kFar, k * B * 1.5),
                  p(-L / 2 - kFar * .5, k * B * .86), p(-L * .1, k * B * .46)},
           {.fill = fade("E8", "68")});
  Dice dice(3);
  for (int i = 0; i < 16; ++i) {
    const double t = dice.In(0, 1), r = dice.In(3, 7) * (1 - .5 * t);
    const Point at = p(-L / 2 - kFar * .75 * t, dice.In(-.6, .6) * B * (1 + .6 * t));
    s.Ellipse(at.x, at.y, r * 1.3, r * .75, {.fill = "#fff", .opacity = .9 - .6 * t});
  }
}

void Swell(Sheet& s, double width, double height, const Hue& color, unsigned seed, int glints) {
  constexpr int kCrests = 5;
  Dice dice(seed);
  Points tops{{-60, 0}};
  const double step = (width + 120) / kCrests;
  for (int k = 0; k < kCrests; ++k)
    tops.push_back({tops.back().x + step * dice.In(.85, 1.15), dice.In(-8, 8)});
  tops.back().x = width + 60;
  const auto crests = [&](double down, double rise) {
    std::string way = "M" + Number(tops[0].x) + "," + Number(tops[0].y + down);
    for (std::size_t k = 1; k < tops.size(); ++k)
      way += " Q" + Number((tops[k - 1].x + tops[k].x) / 2) + "," +
             Number((tops[k - 1].y + tops[k].y) / 2 + down - rise) + " " + Number(tops[k].x) + "," +
             Number(tops[k].y + down);
    return way;
  };
  const std::string close = " V" + Number(height + 10) + " H-60Z";
  s.Path(crests(-16, 92) + close, {.fill = "#0B5F9E", .opacity = .28, .soft = 10});
  s.Path(crests(0, 92) + close, {.fill = "#FFFFFF"});
  s.Path(crests(17, 86) + close,
         {.fill = s.Down(-40, height * .8, {{0, Shade(color, .55)}, {.35, Shade(color, .16)}, {1, color}})});
  s.Path(crests(44, 78), {.stroke = "#FFFFFF", .width = 6, .opacity = .45});
  for (std::size_t k = 1; k < tops.size(); ++k)  // foam that lags behind each crest
    for (int i = 0; i < 5; ++i)
      s.Ellipse(dice.In(tops[k - 1].x + 50, tops[k].x - 50), dice.In(26, 70), dice.In(6, 15), dice.In(4, 8),
                {.fill = "#FFFFFF", .opacity = dice.In(.4, .8)});
  for (int i = 0; i < glints; ++i)
    Glint(s, dice.In(60, width - 60), dice.In(95, height * .75), dice.In(50, 110), .35);
}

}  // namespace varnholt::draw
