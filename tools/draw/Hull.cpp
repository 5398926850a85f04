#include "tools/draw/Hull.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace varnholt::draw {

Solids HullRing(double length, double beam, double z, double fine, double stern, double sheer,
                double sheerAft) {
  constexpr int kSteps = 26;
  Solids ring;
  for (int i = 0; i <= kSteps; ++i) {
    const double t = 1 - std::pow(1 - double(i) / kSteps, 1.35);
    // Full amidships, a rounded bow, a cut-off stern.
    const double half =
        t > .40
            ? beam / 2 * std::pow(std::max(0.0, 1 - std::pow(std::max(0.0, t - .40) / .60, 2.0 * fine)), .60)
            : beam / 2 * (stern + (1 - stern) * std::sin(t / .40 * std::numbers::pi / 2));
    const double rise = sheer * std::pow(std::max(0.0, (t - .35) / .65), 2) +
                        sheerAft * std::pow(std::max(0.0, (.4 - t) / .4), 2);
    ring.push_back({t * length - length / 2, half, z + rise});
  }
  for (int i = kSteps - 1; i >= 0; --i) ring.push_back({ring[i].x, -ring[i].y, ring[i].z});
  return ring;
}

Solid Hull::Skin(double t, double v, int side) const {
  const double at = std::min(t, .999) * double(low.size() / 2);
  const auto k = static_cast<std::size_t>(at);
  const double a = at - double(k);
  const auto height = [&](std::size_t i) {
    const Solid &l = low[i], &h = top[i];
    return Solid{l.x + (h.x - l.x) * v, l.y + (h.y - l.y) * v, l.z + (h.z - l.z) * v};
  };
  const Solid p = height(k), q = height(k + 1);
  return {p.x + (q.x - p.x) * a, (p.y + (q.y - p.y) * a) * side, p.z + (q.z - p.z) * a};
}

static Hull BuildHull(const HullShape& h) {
  Hull hull{{}, HullRing(h.length, h.beam, h.height, h.fine, h.stern, h.sheer, h.sheerAft)};
  for (const Solid& q : hull.top) hull.low.push_back({q.x * h.rake - h.length * .01, q.y * h.flare, 0});
  return hull;
}

static Points Waterline(const Pose& p, const Hull& hull) {
  Points line;
  for (const Solid& q : hull.low) line.push_back(p(q.x * 1.03, q.y * 1.13, 0));
  return line;
}

void DrawHullShadow(const Pose& p, const HullShape& shape) {
  Points shadow = Waterline(p, BuildHull(shape));
  for (Point& q : shadow) q = {q.x + 9 * p.size, q.y + 7 * p.size};
  p.sheet.Path(shadow,
               {.fill = "#0B3F66", .stroke = "#0B3F66", .width = 10 * p.size, .opacity = .34, .soft = 6});
}

Hull DrawHull(const Pose& p, const HullShape& h) {
  const double s = p.size, L = h.length;
  Sheet& sheet = p.sheet;
  const Hull hull = BuildHull(h);

  const Points water = Waterline(p, hull);
  sheet.Path(water, {.stroke = "#BFF3EE", .width = 13 * s, .opacity = .45});
  sheet.Path(water, {.stroke = "#FFFFFF", .width = 6 * s, .opacity = .95});

  std::vector<Band> bands{{0, .20, h.boot}};
  bands.insert(bands.end(), h.bands.begin(), h.bands.end());
  const Points edge = p.Loft(hull.low, hull.top, h.color, 1.5, bands);
  const Hue rail = h.rail.empty() ? Shade(h.color, .35) : h.rail, lit = Tone(rail, {0, 0, 1});
  sheet.Path(edge, {.fill = lit, .stroke = Shade(rail, -.45), .width = 5.2 * s});
  sheet.Path(edge, {.fill = lit, .stroke = lit, .width = 3 * s});

  Points inner, deck;
  for (const Solid& q : hull.top) {
    inner.push_back(p(q.x * .965, q.y * .87, q.z));
    deck.push_back(p(q.x * .965, q.y * .87, q.z - h.bulwark));
  }
  sheet.OpenClip(inner);
  sheet.Path(inner, {.fill = Tone(Shade(h.color, -.25), {0, 0, 1})});
  const auto [left, right] =
      std::minmax_element(deck.begin(), deck.end(), [](Point a, Point b) { return a.x < b.x; });
  const auto [upper, lower] =
      std::minmax_element(deck.begin(), deck.end(), [](Point a, Point b) { return a.y < b.y; });
  sheet.Path(deck, {.fill = sheet.Gradient({left->x, upper->y}, {right->x, lower->y},
                                           {{0, Shade(h.deck, .35)}, {1, Shade(h.deck, -.10)}})});
  for (int k = 1; k < 8; ++k) {
    Points seam;
    for (const auto& [x, z] :
         {std::pair{-.47, h.sheerAft}, {-.2, 0.}, {.05, 0.}, {.25, h.sheer * .22}, {.47, h.sheer}})
      seam.push_back(p(L * x, (k / 8.0 - .5) * h.beam * .86, h.height - h.bulwark + z));
    sheet.Line(seam, Shade(h.deck, -.45), 1.1 * s, .5);
  }
  sheet.Path(inner, {.stroke = Shade(h.deck, -.8), .width = 5 * s, .opacity = .25});
  sheet.Close();
  return hull;
}

}  // namespace varnholt::draw
