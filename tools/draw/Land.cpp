#include "tools/draw/Land.h"

#include <algorithm>
#include <cmath>
#include <tuple>

#include "tools/draw/Nature.h"
#include "tools/draw/Pose.h"

namespace varnholt::draw {
namespace {

// A place on the beach: so far along its edge (0..1), and so many units inland.
Point Inland(const Points& shore, double along, double deep) {
  const std::size_t n = shore.size(), i = std::size_t(along * double(n)) % n;
  const Point &a = shore[(i + n - 1) % n], &b = shore[(i + 1) % n];
  const double length = std::max(1e-9, std::hypot(b.x - a.x, b.y - a.y));
  return {shore[i].x - (b.y - a.y) / length * deep, shore[i].y + (b.x - a.x) / length * deep};
}

void Ripples(Sheet& s, Point q) {  // left by the wind
  for (int k = 0; k < 3; ++k)
    s.Path("M" + Number(q.x - 30 + k * 7) + "," + Number(q.y + k * 9) + " q12,-5 24,0 t24,0 t24,0",
           {.stroke = "#E0AE6A", .width = 3, .opacity = .55});
}

void Starfish(Sheet& s, Point q) {
  Points star = Smooth(Star(q.x, q.y, 12, .42), 4);
  for (Point& at : star) at.y = q.y + (at.y - q.y) * .62;
  s.Path(star, {.fill = "#C98A4E", .stroke = "#C98A4E", .width = 5, .opacity = .5});
  for (Point& at : star) at.y -= 3;
  s.Path(star, {.fill = "#FF8A5C", .stroke = "#FF8A5C", .width = 4});
  s.Circle(q.x, q.y - 3, 2, {.fill = "#FFD9B0"});
}

void Shell(Sheet& s, Point q) {
  const std::string x = Number(q.x), foot = Number(q.y + 3);
  s.Ellipse(q.x + 3, q.y + 3, 8, 4, {.fill = "#B98246", .opacity = .45});
  s.Path("M" + Number(q.x - 8) + "," + Number(q.y + 2) + " q8,-19 16,0 q-8,6 -16,0Z", {.fill = "#FFF4EA"});
  s.Path("M" + x + "," + foot + " l-3,-9 M" + x + "," + foot + " l3,-9", {.stroke = "#F2A79A", .width = 1.5});
}

void Pebbles(Sheet& s, Point q, Dice& dice) {
  for (int k = 0; k < 4; ++k) {
    const double x = q.x + dice.In(-20, 20), y = q.y + dice.In(-8, 8), r = dice.In(3, 7);
    s.Ellipse(x + 2, y + 2, r, r * .6, {.fill = "#A9743F", .opacity = .45});
    s.Ellipse(x, y, r, r * .66, {.fill = dice.Of(std::vector<Hue>{"#D8C6B8", "#C4B2A8", "#EADBC9"})});
    s.Ellipse(x - r * .25, y - r * .2, r * .45, r * .22, {.fill = "#FFFFFF", .opacity = .6});
  }
}

void Sand(Sheet& s, const Points& beach, Dice& dice) {
  const auto [l, r] =
      std::minmax_element(beach.begin(), beach.end(), [](Point a, Point b) { return a.x < b.x; });
  const auto [t, b] =
      std::minmax_element(beach.begin(), beach.end(), [](Point a, Point c) { return a.y < c.y; });
  s.Path(Wobble(beach, 6, .03, 4), {.stroke = "#FFFFFF", .width = 9, .opacity = .9});
  s.Path(Wobble(beach, 9, .022, 9), {.stroke = "#FFFFFF", .width = 52, .opacity = .22});
  s.Path(beach, {.fill = "#DDB271", .stroke = "#DDB271", .width = 6});
  Points dry = beach;
  for (Point& q : dry) q.y -= 7;
  s.Path(dry, {.fill = s.Gradient({l->x, t->y}, {l->x + (r->x - l->x) * .4, b->y},
                                  {{0, "#FFF0C2"}, {.5, "#FBDD9C"}, {1, "#F2C67F"}})});
  s.OpenClip(dry);
  s.Path(dry, {.stroke = "#DDA765", .width = 58, .opacity = .50, .soft = 6});
  s.Path(dry, {.stroke = "#FFF7DC", .width = 7, .opacity = .85});
  for (int i = 0; i < 420; ++i)
    s.Ellipse(dice.In(l->x, r->x), dice.In(t->y, b->y), dice.In(1.5, 4), dice.In(1, 2),
              {.fill = dice.In(0, 1) < .5 ? "#E3B26B" : "#FFF8DF", .opacity = .6});
  // What wind and tide have left, a little of everything all the way round.
  constexpr int kFinds = 34;
  for (int i = 0; i < kFinds; ++i) {
    const Point at = Inland(dry, (i + dice.In(.1, .9)) / kFinds, dice.In(34, 70));
    switch (i % 5) {
      case 0:
        Starfish(s, at);
        break;
      case 1:
        Shell(s, at);
        break;
      case 3:
        Pebbles(s, at, dice);
        break;
      default:
        Ripples(s, at);
    }
  }
  s.Close();
}

void Blossoms(Sheet& s, Point at, Dice& dice) {
  static const std::vector<Hue> kPetals{"#FFFFFF", "#FFF3A8", "#FFC2D6", "#D9C8FF"};
  const Hue& petals = dice.Of(kPetals);
  const int count = int(dice.In(3, 8));
  for (int k = 0; k < count; ++k) {
    const double x = at.x + dice.In(-24, 24), y = at.y + dice.In(-10, 10);
    s.Ellipse(x + 1, y + 2.4, 3.4, 1.8, {.fill = "#3F8F38", .opacity = .5});
    s.Circle(x, y, 2.8, {.fill = petals});
    s.Circle(x, y, 1.1, {.fill = "#FFB92E"});
  }
}

// Lighter and darker sweeps, and what grows on them.
void Meadow(Sheet& s, const Points& edge, const Terrace& t, Dice& dice) {
  const auto [left, right] = std::ranges::minmax(edge, {}, &Point::x);
  const auto [top, bottom] = std::ranges::minmax(edge, {}, &Point::y);
  const Point least{left.x, top.y}, most{right.x, bottom.y};
  const auto somewhere = [&] { return Point{dice.In(least.x, most.x), dice.In(least.y, most.y)}; };
  const int count = int((most.x - least.x) * (most.y - least.y) / 16000);
  for (int i = 0; i < count; ++i) {
    const Point at = somewhere();
    s.Ellipse(at.x, at.y, dice.In(40, 120), dice.In(12, 34),
              {.fill = dice.In(0, 1) < .5 ? t.light : t.dark, .opacity = .40, .soft = 4});
  }
  for (int i = 0; i < count / 3; ++i) {  // where the grass grows higher
    const Point at = somewhere();
    const double w = dice.In(36, 80);
    Points patch;
    for (const Point& q : Disc(0, 0, 1, 26)) patch.push_back({at.x + q.x * w, at.y + q.y * w * .36});
    const unsigned seed = unsigned(i) + 1;
    for (Point& q : patch) q.y += 4;
    s.Path(Wobble(patch, 4, .16, seed), {.fill = Shade(t.dark, -.12), .opacity = .55});
    for (Point& q : patch) q.y -= 4;
    s.Path(Wobble(patch, 4, .16, seed), {.fill = t.light, .opacity = .55});
  }
  for (int i = 0; i < count * 4; ++i) {
    const Point at = somewhere();
    const double luck = dice.In(0, 1);
    if (luck < .74)
      Tuft(s, at.x, at.y, dice.In(.65, 1.25), dice.In(0, 1) < .6 ? t.dark : t.light);
    else if (luck < .95)
      Blossoms(s, at, dice);
    else
      Pebbles(s, at, dice);
  }
}

void Ways(Sheet& s, const std::vector<std::string>& ways,
          std::initializer_list<std::pair<double, const char*>> strokes) {
  for (const auto& [width, color] : strokes)
    for (const std::string& way : ways)
      s.Path(way, {.stroke = color, .width = width, .more = "stroke-linecap=\"round\""});
}

void Brooks(Sheet& s, const std::vector<std::string>& ways) {
  Ways(s, ways, {{46, "#4E9F3A"}, {38, "#3FB4D6"}, {28, "#6FDDEC"}});
  for (const std::string& way : ways)
    s.Path(way, {.stroke = "#FFFFFF", .width = 3, .opacity = .7, .more = "stroke-dasharray=\"26 34 12 40\""});
}

void Pond(Sheet& s, const Points& corners, Dice& dice) {
  const Points edge = Clockwise(Smooth(corners));
  Points water = edge;
  for (Point& q : water) q.y += 7;  // the bank that we look at from behind hides some of it
  const auto [u, d] =
      std::minmax_element(edge.begin(), edge.end(), [](Point a, Point b) { return a.y < b.y; });
  const auto [l, r] =
      std::minmax_element(edge.begin(), edge.end(), [](Point a, Point b) { return a.x < b.x; });
  s.Path(Wobble(edge, 3, .09, 3), {.fill = "#4E8F3A", .stroke = "#4E9F3A", .width = 8});
  s.OpenClip(edge);
  s.Path(edge, {.fill = "#B08150"});
  s.Path(water, {.fill = s.Down(u->y, d->y, {{0, "#2F9FCC"}, {.5, "#4FC8E2"}, {1, "#9AF0F0"}})});
  s.Path(water, {.stroke = "#C9FBF3", .width = 5, .opacity = .7});
  s.Close();
  for (int i = 0; i < 4; ++i)
    Glint(s, l->x + (r->x - l->x) * dice.In(.25, .75), u->y + (d->y - u->y) * dice.In(.35, .75),
          dice.In(10, 20), .7);
  for (int i = 0; i < 5; ++i) {  // lilies
    const double x = l->x + (r->x - l->x) * dice.In(.2, .8), y = u->y + (d->y - u->y) * dice.In(.4, .8);
    s.Ellipse(x + 1, y + 2, 9, 4, {.fill = "#1F7FA8", .opacity = .5});
    s.Ellipse(x, y, 9, 4, {.fill = "#5DBB46"});
    if (i % 2) s.Circle(x, y - 3, 3.4, {.fill = "#FF9EC4"});
  }
}

void Falling(Sheet& s, const Fall& f, Dice& dice) {
  const double l = f.foot.x - f.width / 2, r = f.foot.x + f.width / 2, top = f.foot.y - f.height;
  s.Path(Points{{l, top - 5}, {r, top - 5}, {r + 4, f.foot.y}, {l - 4, f.foot.y}},
         {.fill = s.Down(top, f.foot.y, {{0, "#8FE9F2"}, {.4, "#5FD0E8"}, {1, "#E8FDFF"}})});
  for (int i = 0; i < int(f.width / 5); ++i) {
    const double x = dice.In(l + 3, r - 3), from = dice.In(0, .5);
    s.Line({{x, top + f.height * from}, {x, top + f.height * (from + dice.In(.2, .5))}}, "#FFFFFF",
           dice.In(2, 4), .7);
  }
  for (int i = 0; i < int(f.width / 5); ++i)
    s.Ellipse(dice.In(l - 6, r + 6), f.foot.y + dice.In(-4, 6), dice.In(7, 13), dice.In(4, 8),
              {.fill = "#FFFFFF", .opacity = .85});
}

}  // namespace

void Shallows(Sheet& s, const Land& land) {
  const Points beach = Clockwise(Smooth(land.beach));
  for (const auto& [width, color, opacity, soft] : {std::tuple{330., "#2FC4DA", .55, 30},
                                                    {210., "#5BE0E0", .60, 16},
                                                    {120., "#A4F3E6", .70, 10},
                                                    {58., "#DDFBEF", .75, 4}})
    s.Path(beach, {.stroke = color, .width = width, .opacity = opacity, .soft = soft});
}

void Ground(Sheet& s, const Land& land) {
  Dice dice(land.seed);
  Sand(s, Clockwise(Smooth(land.beach)), dice);
  Ways(s, land.brooks, {{40, "#D9A05C"}, {30, "#62CFE6"}, {20, "#8FEAF0"}});
  for (const Terrace& t : land.terraces) {
    const Points edge = Cliff(s, Smooth(t.corners), t.height, t.rock, t.grass, 9, land.seed + 1);
    s.OpenClip(edge);
    Meadow(s, edge, t, dice);
    Brooks(s, t.brooks);
    Ways(s, t.paths, {{54, "#55A63F"}, {45, "#E9C07E"}, {37, "#FBE3AA"}});
    for (const Points& pond : t.ponds) Pond(s, pond, dice);
    s.Close();
  }
  for (const Fall& fall : land.falls) Falling(s, fall, dice);
}

}  // namespace varnholt::draw
