#include "tools/draw/Sailer.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "tools/draw/Parts.h"

namespace varnholt::draw {
namespace {

constexpr double kPi = std::numbers::pi;

// Wind from behind: sails along the ship swing out, those across her belly forwards.
Cloth SquareSail(double x, double w, double z0, double z1) {
  return [=](double u, double v) {
    const double belly = w * .5 * std::sin(kPi * (v * .8 + .08));
    return Solid{x + belly * (.35 + .65 * std::sin(kPi * u)), (u - .5) * 2 * w * (1 - .2 * v),
                 z0 + (z1 - z0) * v + 9 * std::sin(kPi * u) * (1 - v)};
  };
}
Cloth GaffSail(double x, double w, double z0, double z1) {
  return [=](double u, double v) {
    const double belly = w * .18 * std::sin(kPi * u) * std::sin(kPi * (.12 + .76 * v));
    return Solid{x - 3 - w * u * (1 - .32 * v), -2 - w * .36 * u - belly,
                 z0 + (z1 - z0) * v + w * .34 * u * v};
  };
}
Cloth TriangleSail(double x, double w, double z0, double z1) {
  return [=](double u, double v) {
    const double left = std::max(0., 1 - v);
    const double belly = w * .2 * std::sin(kPi * std::min(1., .12 + .8 * v)) * std::sin(kPi * u);
    return Solid{x - 3 - w * u * left, -2 - w * .38 * u * left - belly * std::pow(left, .4),
                 z0 + (z1 - z0) * v - 3 * u * left};
  };
}
Cloth Jib(Solid tack, double mast, double top) {
  return [=](double u, double v) {
    const double left = std::max(0., 1 - v), reach = tack.x - mast;
    return Solid{tack.x - reach * v - (reach - 8) * u * left, -reach * .2 * std::sin(kPi * u) * left,
                 tack.z + (top - tack.z) * v + 4 * u * left};
  };
}

std::vector<Emblem> Sun(const Hue& hue) {
  std::vector<Emblem> sun;
  if (hue.empty()) return sun;
  for (const auto& [k, color] : {std::pair{1., hue}, {.66, Hue("#FFD84D")}, {.42, Hue("#FFF3B0")}}) {
    Points ring = k == 1 ? Star(0, 0, 1, .74, 12) : Disc(0, 0, 1, 24);
    for (Point& q : ring) q = {.5 + q.x * .29 * k, .52 + q.y * .3 * k};
    sun.push_back({ring, color});
  }
  return sun;
}

void RaiseMast(const Pose& p, const SailerPlan& plan, const Dress& dress, const MastPlan& mast, double deck) {
  const double top = deck + mast.height, thick = 3.5 + mast.height / 50;
  Mast(p, mast.x, 0, deck, top, thick);
  const int panels = std::max(4, int(mast.width / 10));
  if (mast.cut == SailCut::Square) {
    double foot = deck + mast.height * .22;
    const double room = mast.height * .74 / mast.sails;
    for (int i = 0; i < mast.sails; ++i) {
      const double w = mast.width * (1 - .22 * i), head = foot + room * .88;
      const bool painted = !i && p.Sees(1, 0) && mast.width == plan.masts.back().width;
      Sail(p, SquareSail(mast.x + 4, w, foot, head), plan.cloth, i % 2 ? "" : dress.trim, panels, 2,
           painted ? Sun(plan.sun) : std::vector<Emblem>());
      Spar(p, {mast.x + 4, -w * .9, head + 2}, {mast.x + 4, w * .9, head + 2}, thick * .7);
      foot += room;
    }
  } else {
    const double foot = deck + 20, w = mast.width;
    Spar(p, {mast.x, 0, foot - 3}, {mast.x - w - 4, -w * .38, foot - 2}, thick * .7);
    if (mast.cut == SailCut::Gaff) {
      const double head = deck + mast.height * .74;
      Sail(p, GaffSail(mast.x, w, foot, head), plan.cloth, dress.trim, panels);
      Spar(p, {mast.x, 0, head}, {mast.x - w * .68 - 5, -w * .36, head + w * .34 + 2}, thick * .6);
    } else {
      Sail(p, TriangleSail(mast.x, w, foot, top - 6), plan.cloth, dress.trim, panels);
    }
  }
  Flag(p, mast.x, 0, top, dress.flag, 14 + mast.height / 14, 8 + mast.height / 26);
}

// The second floor of a large ship, with lanterns that light her way home.
void BuildCastle(const Pose& p, const SailerPlan& plan, double z) {
  const HullShape& h = plan.hull;
  const double stern = -h.length / 2, end = stern + h.length * plan.cabin * .6;
  Points ring;
  for (const Solid& q : HullRing(h.length, h.beam * .84, 0, h.fine, h.stern))
    if (q.x <= end) ring.push_back({q.x + 2, q.y});
  Contact(p, ring, z, .35, 5, 5);
  p.Prism(ring, z, z + 24, Shade(h.deck, -.15),
          {.top = Shade(h.deck, .12), .taper = 1.02, .bands = {{.78, 1, h.rail}}});
  const int near = p.Sees(0, 1) ? 1 : -1;
  for (double x = stern + 15; x < end - 6; x += 18)
    Window(p, x, near * h.beam * .385, z + 11, 8, 10, Side::Y, "#FFD873", "#7A432C");
  for (const double y : {-.2, 0., .2})
    if (!p.Sees(1, 0)) Window(p, stern + 1.5, y * h.beam, z + 11, 10, 10, Side::X, "#FFD873", "#7A432C");
  for (const double y : {-.29, .29}) Lantern(p, stern + 8, y * h.beam, z + 24);
}

void BuildCabin(const Pose& p, const SailerPlan& plan, double deck) {
  const HullShape& h = plan.hull;
  const double end = -h.length / 2 + h.length * plan.cabin, z = deck - 2, top = z + plan.cabinHeight;
  Points ring;
  for (const Solid& q : HullRing(h.length, h.beam * .97, 0, h.fine, h.stern))
    if (q.x <= end) ring.push_back({q.x, q.y});
  Contact(p, ring, deck, .35, 6, 6);
  const Hue& trim = h.rail;
  p.Prism(ring, z, top, Shade(h.deck, -.25), {.top = h.deck, .bands = {{.82, 1, trim}}});
  const int near = p.Sees(0, 1) ? 1 : -1;
  const double middle = (z + top) / 2, out = h.beam * .485, size = std::min(12., plan.cabinHeight * .42);
  for (double x = -h.length / 2 + 14; x < end - 8; x += 20) {
    const double t = (x + h.length / 2) / h.length;
    const double side = out * (h.stern + (1 - h.stern) * std::sin(std::min(1., t / .4) * kPi / 2));
    Window(p, x, near * side, middle, size * .8, size, Side::Y, "#FFD873", "#7A432C");
  }
  if (p.Sees(1, 0)) {
    Window(p, end + .5, 0, middle - 1, size, size * 1.3, Side::X, "#FFD873", "#7A432C");
  } else {
    for (const double y : {-.24, 0., .24})
      Window(p, -h.length / 2 - .6, y * h.beam, middle, size, size, Side::X, "#FFD873", "#7A432C");
  }
  if (plan.cabinHeight >= 36) BuildCastle(p, plan, top);
}

void OpenPorts(const Pose& p, const Hull& hull, int count) {
  const int near = p.Sees(0, 1) ? 1 : -1;
  for (int i = 0; i < count; ++i)
    for (const auto& [k, hue] : {std::pair{1., "#FFE3A8"}, {.72, "#33304A"}}) {
      Points port;
      for (const Point& q : Box(0, 0, 2, 2, .4, 2))
        port.push_back(p(hull.Skin(.16 + .5 * i / count + q.x * .02 * k, .66 + q.y * .10 * k, near)));
      p.sheet.Path(port, {.fill = hue});
    }
}

void Load(const Pose& p, const SailerPlan& plan, double deck) {
  const double w = std::clamp(plan.hull.beam * .2, 13., 24.), from = plan.masts.front().x + w * .9;
  std::vector<Point> places;
  for (int i = 0; i < plan.cargo; ++i)
    places.push_back({from + (i / 2) * w * 1.15, (i % 2 ? .62 : -.62) * w});
  std::sort(places.begin(), places.end(),
            [&](Point a, Point b) { return p.Depth(a.x, a.y) < p.Depth(b.x, b.y); });
  for (std::size_t i = 0; i < places.size(); ++i)
    if (i + 1 == places.size()) {  // the nearest: it is the reason for the trip
      Treasure(p, places[i].x, places[i].y, deck, w * 1.3);
    } else if (i % 3 == 2) {
      Barrel(p, places[i].x, places[i].y, deck, w * .42, w * .95);
    } else {
      Crate(p, places[i].x, places[i].y, deck, w, i % 2 ? "#C98B4E" : "#DDA45E");
    }
}

void Build(const Pose& p, const SailerPlan& plan, const Hull& hull, const Dress& dress) {
  const HullShape& h = plan.hull;
  const double deck = h.height - h.bulwark;
  OpenPorts(p, hull, plan.ports);
  std::vector<std::function<void()>> parts;
  if (plan.cabin > 0) parts.push_back([&] { BuildCabin(p, plan, deck); });
  for (const MastPlan& mast : plan.masts) {
    parts.push_back([&] { RaiseMast(p, plan, dress, mast, deck); });
    if (&mast == &plan.masts.front())
      parts.push_back([&] {
        if (dress.loaded) Load(p, plan, deck);
      });
  }
  parts.push_back([&] {
    if (plan.bowsprit <= 0) return;
    const MastPlan& fore = plan.masts.back();
    const double bow = h.length / 2, z = h.height + h.sheer;
    const Solid tip{bow + plan.bowsprit, 0, z + plan.bowsprit * .35};
    Spar(p, {bow - 14, 0, z - 4}, tip, 4.5);
    Rope(p, tip, {fore.x, 0, deck + fore.height * .9});
    // Small where square sails stand behind it: they shall be seen.
    const double top = fore.cut == SailCut::Square ? .46 : .72, clew = fore.cut == SailCut::Square ? 34 : 5;
    Sail(p, Jib({tip.x - 4, 0, tip.z + 2}, fore.x + clew, deck + fore.height * top), plan.cloth, "", 4);
  });
  FarToNear(p, parts);
}

}  // namespace

Ship Sailer(const SailerPlan& plan) {
  double top = 0;
  for (const MastPlan& mast : plan.masts) top = std::max(top, mast.height);
  const double reach = plan.hull.length + plan.bowsprit;
  const double above = top + plan.hull.height + reach * .5, below = reach * .5 + 30;
  return {plan.name,
          2.2 * reach * plan.size,
          std::max(above / .72, below / .28) * plan.size,
          plan.size,
          plan.hull,
          {.flag = plan.flag, .trim = plan.stripe},
          [plan](const Pose& p, const Hull& hull, const Dress& dress) { Build(p, plan, hull, dress); }};
}

}  // namespace varnholt::draw
