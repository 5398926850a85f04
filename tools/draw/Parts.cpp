#include "tools/draw/Parts.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <tuple>

namespace varnholt::draw {
namespace {

constexpr double kPi = std::numbers::pi;

Point OnWall(const Pose& p, double x, double y, double z, Side side, double u, double v) {
  return side == Side::X ? p(x, y + u, z + v) : p(x + u, y, z + v);
}

}  // namespace

void Contact(const Pose& p, const Points& ring, double z, double opacity, double dx, double dy) {
  Points foot;
  for (const Point& q : ring) {
    const Point at = p(q.x, q.y, z);
    foot.push_back({at.x + dx * p.size, at.y + dy * p.size});
  }
  p.sheet.Path(foot, {.fill = "#5A2B3A", .opacity = opacity, .soft = 2});
}

void CastShadow(const Pose& p, const Points& ring, double opacity, double far) {
  Points shadow;
  for (const Point& q : ring) {
    const Point at = p(q.x, q.y);
    shadow.push_back({at.x + far * p.size, at.y + far * .42 * p.size});
  }
  p.sheet.Path(shadow, {.fill = "#2A3160", .opacity = opacity, .soft = 4});
}

void FlatShadow(Sheet& s, double x, double y, double w, double h) {
  s.Ellipse(x, y, w, h, {.fill = "#2A3160", .opacity = .30, .soft = 2});
}

void Quad(const Pose& p, const Solids& corners, const Hue& color) {
  Points points;
  for (const Solid& q : corners) points.push_back(p(q));
  p.sheet.Path(points, {.fill = color, .stroke = color, .width = 1.4});
}

Points Face(const Pose& p, double x, double y, double z, double w, double h, Side side, double round, int n) {
  Points face;
  for (const Point& q : Box(0, 0, w, h, round > 0 ? round : std::min(w, h) * .22, n))
    face.push_back(OnWall(p, x, y, z, side, q.x, q.y));
  return face;
}

void Window(const Pose& p, double x, double y, double z, double w, double h, Side side, const Hue& glass,
            const Hue& frame) {
  p.sheet.Path(Face(p, x, y, z, w + 4, h + 4, side), {.fill = frame});
  const Points pane = Face(p, x, y, z, w, h, side);
  const auto [top, bottom] =
      std::minmax_element(pane.begin(), pane.end(), [](Point a, Point b) { return a.y < b.y; });
  p.sheet.Path(pane,
               {.fill = p.sheet.Down(top->y, bottom->y, {{0, Shade(glass, .6)}, {1, Shade(glass, -.35)}})});
  const auto at = [&](double u, double v) { return OnWall(p, x, y, z, side, u, v); };
  p.sheet.Path(Points{at(-w * .38, -h * .1), at(w * .05, h * .4), at(-w * .38, h * .4)},
               {.fill = "#FFFFFF", .opacity = .8});
}

void LifeRing(const Pose& p, double x, double y, double z, double r, Side side) {
  const auto arc = [&](double from, double to, int steps) {
    Points points;
    for (int i = 0; i <= steps; ++i) {
      const double a = from + (to - from) * i / steps;
      points.push_back(OnWall(p, x, y, z, side, r * std::cos(a), r * std::sin(a)));
    }
    return points;
  };
  p.sheet.Path(arc(0, 2 * kPi, 20), {.stroke = "#B8402F", .width = r * .95 * p.size, .opacity = .5});
  p.sheet.Path(arc(0, 2 * kPi, 20), {.stroke = "#FFF6E3", .width = r * .75 * p.size});
  for (int k = 0; k < 4; ++k)
    p.sheet.Line(arc(kPi / 2 * k + .25, kPi / 2 * k + .79, 3), "#E8574A", r * .75 * p.size);
}

void Mast(const Pose& p, double x, double y, double z0, double z1, double width, const Hue& color) {
  const Point a = p(x, y, z0), b = p(x, y, z1);
  const double w = width * p.size;
  const std::string fill = p.sheet.Gradient({a.x - w / 2, 0}, {a.x + w / 2, 0},
                                            {{0, Shade(color, .55)}, {.45, color}, {1, Shade(color, -.6)}});
  p.sheet.Path(Points{{a.x - w / 2, a.y}, {a.x + w / 2, a.y}, {b.x + w * .36, b.y}, {b.x - w * .36, b.y}},
               {.fill = fill, .stroke = fill, .width = 1});
}

void Spar(const Pose& p, Solid from, Solid to, double width, const Hue& color) {
  const Point a = p(from), b = p(to);
  const double w = width * p.size;
  const auto raised = [&](double k) { return Points{{a.x, a.y - w * k}, {b.x, b.y - w * k}}; };
  p.sheet.Line(raised(0), Shade(color, -.35), w);
  p.sheet.Line(raised(.12), Shade(color, .15), w * .62);
  p.sheet.Line(raised(.25), Shade(color, .6), w * .2);
}

void Rope(const Pose& p, Solid from, Solid to, double width) {
  p.sheet.Line({p(from), p(to)}, "#5B3A2A", width * p.size, .75);
}

void Flag(const Pose& p, double x, double y, double z, const Hue& color, double l, double h) {
  const double s = p.size;
  Point at = p(x, y, z);
  at.y += 2 * s;
  const auto n = [s](double v) { return Number(v * s); };
  p.sheet.Path("M" + Number(at.x) + "," + Number(at.y) + " c" + n(l * .3) + "," + n(-7) + " " + n(l * .55) +
                   "," + n(5) + " " + n(l) + "," + n(-2) + " l" + n(-5) + "," + n(h * .5) + " l" + n(6) +
                   "," + n(h * .5) + " c" + n(-l * .4) + "," + n(6) + " " + n(-l * .7) + "," + n(-5) + " " +
                   n(-l - 1) + "," + n(2) + "Z",
               {.fill = p.sheet.Gradient({at.x, 0}, {at.x + l * s, 0},
                                         {{0, Shade(color, -.3)},
                                          {.35, Shade(color, .4)},
                                          {.7, Shade(color, -.2)},
                                          {1, Shade(color, .2)}})});
  p.sheet.Circle(at.x, at.y - 3 * s, 3 * s, {.fill = "#FFC93C"});
}

void Lantern(const Pose& p, double x, double y, double z) {
  Mast(p, x, y, z, z + 16, 3, "#C98A1E");
  const Point at = p(x, y, z + 22);
  p.sheet.Circle(at.x, at.y, 6.5 * p.size, {.fill = "#E08A1E"});
  p.sheet.Circle(at.x - 1, at.y - 1, 4.6 * p.size, {.fill = "#FFE680"});
}

void Crate(const Pose& p, double x, double y, double z, double w, const Hue& color) {
  Contact(p, Box(x, y, w, w), z);
  p.Prism(Box(x, y, w, w, 1.5, 2), z, z + w * .86, color);
  const double out = w / 2 + .3;
  for (const auto& [side, dx, dy] :
       {std::tuple{Side::X, out, 0.}, {Side::Y, 0., out}, {Side::X, -out, 0.}, {Side::Y, 0., -out}})
    if (p.Sees(dx, dy))
      p.sheet.Path(Face(p, x + dx, y + dy, z + w * .43, w * .72, w * .55, side, 1, 1),
                   {.fill = Shade(color, -.35), .opacity = .55});
}

void Treasure(const Pose& p, double x, double y, double z, double w) {
  Contact(p, Box(x, y, w, w * 1.3), z);
  p.Prism(Box(x, y, w, w * 1.3, 2, 2), z, z + w * .55, "#A4562E",
          {.top = "#7A3B22", .bands = {{0, .16, "#FFC93C"}, {.80, 1, "#FFC93C"}}});
  // Coins in a heap, from far to near, the upper ones later.
  Dice dice(7);
  for (const auto& [reach, up, count] : {std::tuple{.42, .58, 14}, {.24, .74, 9}, {.06, .90, 3}})
    for (int i = 0; i < count; ++i) {
      const double angle = 2 * kPi * i / count, out = w * reach;
      const Point at = p(x + out * std::cos(angle), y + out * 1.25 * std::sin(angle), z + w * up);
      const double size = w * .15 * p.size;
      p.sheet.Ellipse(at.x, at.y + size * .35, size, size * .72, {.fill = "#C9821A"});
      p.sheet.Ellipse(at.x, at.y, size, size * .72, {.fill = dice.In(0, 1) < .35 ? "#FFF0A0" : "#FFC93C"});
    }
}

void Barrel(const Pose& p, double x, double y, double z, double r, double h, const Hue& color) {
  Contact(p, Disc(x, y, r), z);
  p.Prism(Disc(x, y, r), z, z + h, color,
          {.top = Shade(color, .1), .bands = {{.16, .28, "#5F6B7C"}, {.70, .82, "#5F6B7C"}}});
}

void Coil(const Pose& p, double x, double y, double z, double r) {
  Contact(p, Disc(x, y, r), z, .35, 2, 3);
  for (const double k : {1., .72, .44}) {
    Points ring;
    for (const Point& q : Disc(x, y, r * k, 18)) ring.push_back(p(q.x, q.y, z + 2 + (1 - k) * 3));
    p.sheet.Path(ring, {.fill = "#B9824A", .stroke = "#8F5E34", .width = r * .30 * p.size});
    p.sheet.Path(ring, {.stroke = "#F0D09A", .width = r * .19 * p.size});
  }
}

void Hatch(const Pose& p, double x, double y, double z, double length, double width) {
  Contact(p, Box(x, y, length, width), z, .35);
  p.Prism(Box(x, y, length, width, 2), z, z + 5, "#C98B4E");
  Points hole;
  for (const Point& q : Box(x, y, length - 8, width - 8)) hole.push_back(p(q.x, q.y, z + 5));
  p.sheet.Path(hole, {.fill = "#6B3F2C"});
  const auto bar = [&](Solid from, Solid to) { p.sheet.Line({p(from), p(to)}, "#DDA465", 2.2 * p.size); };
  for (int k = 1; k < 5; ++k) {
    const double u = x + (length - 8) * (k / 5. - .5), v = y + (width - 8) * (k / 5. - .5);
    bar({u, y - width / 2 + 4, z + 5}, {u, y + width / 2 - 4, z + 5});
    bar({x - length / 2 + 4, v, z + 5}, {x + length / 2 - 4, v, z + 5});
  }
}

void Sail(const Pose& p, const Cloth& at, const Hue& color, const Hue& stripe, int panels, int every,
          const std::vector<Emblem>& emblem) {
  constexpr int kSteps = 12;
  const auto edge = [&](double u) {
    Points points;
    for (int k = 0; k <= kSteps; ++k) points.push_back(p(at(u, double(k) / kSteps)));
    return points;
  };
  const auto minus = [](Solid a, Solid b) { return Solid{a.x - b.x, a.y - b.y, a.z - b.z}; };
  for (int i = 0; i < panels; ++i) {
    const double left = double(i) / panels, right = double(i + 1) / panels, middle = (left + right) / 2;
    const auto normal = [&](double v) {
      constexpr double e = 1e-3;
      const Solid q = at(middle, v), a = minus(at(middle + e, v), q), b = minus(at(middle, v + e), q);
      const Solid n = p.Turned({a.y * b.z - a.z * b.y, a.z * b.x - a.x * b.z, a.x * b.y - a.y * b.x});
      return n.x + n.y + .9 * n.z < 0 ? Solid{-n.x, -n.y, -n.z} : n;
    };
    const Hue& hue = !stripe.empty() && i % every == every / 2 ? stripe : color;
    // Cloth lets light through: most of the tone, and warm instead of grey.
    std::vector<Stop> stops;
    for (const double o : {0.02, .25, .5, .75, .98})
      stops.push_back({o, Mix(Mix(hue, Tone(hue, normal(1 - o)), .75), "#FFD59A", .10 * (1 - o))});
    const std::string fill = p.sheet.Down(p(at(middle, 1)).y, p(at(middle, 0)).y, stops);
    Points outline = edge(left);
    const Points other = edge(right);
    outline.insert(outline.end(), other.rbegin(), other.rend());
    p.sheet.Path(outline, {.fill = fill, .stroke = fill, .width = .9});
    if (i) p.sheet.Line(edge(left), Shade(color, -.55), .9 * p.size, .35);
  }
  p.sheet.Line(edge(0), "#FFFFFF", 1.8 * p.size, .7);
  Points foot;
  for (int k = 0; k <= kSteps; ++k) foot.push_back(p(at(double(k) / kSteps, 0)));
  p.sheet.Line(foot, Shade(color, -.5), 2 * p.size, .55);
  for (const Emblem& part : emblem) {
    Points outline;
    for (const Point& q : part.outline) outline.push_back(p(at(q.x, q.y)));
    p.sheet.Path(outline, {.fill = part.color});
  }
}

}  // namespace varnholt::draw
