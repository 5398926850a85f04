#include "tools/draw/World.h"

#include <algorithm>
#include <cmath>
#include <fmt/format.h>
#include <map>

#include "tools/draw/Nature.h"
#include "tools/draw/Pose.h"

namespace varnholt::draw {
namespace {

// The island was drawn on a smaller map than it lies on today.
Points Map(Points points) {
  for (Point& q : points) q = {1.2 * q.x - 62, 1.2 * q.y - 165};
  return points;
}

// Light on the sea bed: soft cells are cut out of the whole field, and what stays is a thin web, thicker at
// its knots.
std::string Web(double left, double top, double w, double h) {
  constexpr double kCell = 96, kThin = .955, kFlat = .46;
  Dice dice(9);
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
  // The colours belong to the first screen; above and below they go on.
  s.Box(
      left, top, w, h, 0,
      {.fill = s.Down(
           0, 1920, {{0, "#A5F0EE"}, {.14, "#5FDCE4"}, {.36, "#25B9DA"}, {.66, "#1199CE"}, {1, "#0B74B8"}})});
  Dice dice(4);
  const std::vector<Hue> streams{"#3FC4E0", "#0A5FA0", "#52D2E4"};
  for (int i = 0; i < 52; ++i) {
    const double y = dice.In(200, top + h), k = .5 + y / 1920;
    s.Ellipse(dice.In(left, left + w), y, dice.In(120, 260) * k, dice.In(24, 54) * k,
              {.fill = dice.Of(streams), .opacity = .20, .soft = 16});
  }
  // The web shows in patches, where the water is calm.
  std::string mask = fmt::format(
      "<mask id=\"calm\" maskUnits=\"userSpaceOnUse\" x=\"{}\" y=\"{}\" width=\"{}\" height=\"{}\">", left,
      top, w, h);
  const std::string soft = s.Ball(.5, .5, .5, {{0, "#FFFFFFFF"}, {.5, "#FFFFFF99"}, {1, "#FFFFFF00"}});
  for (double y = 240; y < top + h - 100; y += 42)
    mask += fmt::format("<ellipse cx=\"{:.0f}\" cy=\"{:.0f}\" rx=\"{:.0f}\" ry=\"{:.0f}\" fill=\"{}\"/>",
                        dice.In(left, left + w), y, dice.In(160, 330), dice.In(70, 130), soft);
  s.Define(mask + "</mask>");
  s.Path(Web(left, 150, w, top + h - 150),
         {.fill = "#BDF6F7", .opacity = .20, .more = "fill-rule=\"evenodd\" mask=\"url(#calm)\""});
  for (int i = 0; i < 44; ++i) {
    const double y = dice.In(330, top + h - 100), k = .5 + y / 1920;
    Glint(s, dice.In(left, left + w), y, dice.In(16, 34) * k, dice.In(.45, .85));
  }
}

void IslandGround(Sheet& s) {
  const Points beach = Clockwise(Smooth(Map({{60, 705},
                                             {130, 610},
                                             {280, 525},
                                             {460, 462},
                                             {650, 432},
                                             {850, 446},
                                             {1020, 505},
                                             {1150, 640},
                                             {1190, 900},
                                             {1170, 1190},
                                             {1060, 1262},
                                             {920, 1218},
                                             {790, 1118},
                                             {640, 1052},
                                             {500, 972},
                                             {350, 890},
                                             {190, 842},
                                             {85, 785}})));
  const Points meadow = Map({{190, 700},
                             {260, 622},
                             {400, 556},
                             {580, 512},
                             {780, 508},
                             {960, 555},
                             {1130, 680},
                             {1170, 880},
                             {1150, 1110},
                             {1040, 1140},
                             {920, 1078},
                             {800, 990},
                             {660, 930},
                             {520, 868},
                             {390, 800},
                             {270, 770}});
  const Points hill = Map({{520, 600},
                           {600, 548},
                           {740, 520},
                           {900, 545},
                           {1040, 620},
                           {1130, 740},
                           {1080, 800},
                           {960, 770},
                           {850, 720},
                           {720, 706},
                           {600, 668}});
  struct Shallow {
    double width;
    const char* color;
    double opacity;
    int soft;
  };
  for (const Shallow& w : {Shallow{330, "#2FC4DA", .55, 30},
                           {210, "#5BE0E0", .60, 16},
                           {120, "#A4F3E6", .70, 10},
                           {58, "#DDFBEF", .75, 4}})
    s.Path(beach, {.stroke = w.color, .width = w.width, .opacity = w.opacity, .soft = w.soft});
  s.Path(Wobble(beach, 6, .03, 4), {.stroke = "#FFFFFF", .width = 9, .opacity = .9});
  s.Path(Wobble(beach, 9, .022, 9), {.stroke = "#FFFFFF", .width = 52, .opacity = .22});
  s.Path(beach, {.fill = "#DDB271", .stroke = "#DDB271", .width = 6});
  Points dry = beach;
  for (Point& q : dry) q.y -= 7;
  s.Path(dry, {.fill = s.Gradient({0, 350}, {560, 1360}, {{0, "#FFF0C2"}, {.5, "#FBDD9C"}, {1, "#F2C67F"}})});
  Dice dice(2);
  s.OpenClip(dry);
  s.Path(dry, {.stroke = "#DDA765", .width = 58, .opacity = .50, .soft = 6});
  s.Path(dry, {.stroke = "#FFF7DC", .width = 7, .opacity = .85});
  for (const Point& q : Points{{150, 838},
                               {420, 905},
                               {250, 880},
                               {770, 1105},
                               {860, 1100},
                               {980, 1200},
                               {520, 965},
                               {620, 985},
                               {1180, 1270}})
    for (int k = 0; k < 3; ++k)
      s.Path("M" + Number(q.x - 30 + k * 7) + "," + Number(q.y + k * 9) + " q12,-5 24,0 t24,0 t24,0",
             {.stroke = "#E0AE6A", .width = 3, .opacity = .55});
  for (int i = 0; i < 330; ++i)
    s.Ellipse(dice.In(0, 1380), dice.In(360, 1360), dice.In(1.5, 4), dice.In(1, 2),
              {.fill = dice.In(0, 1) < .5 ? "#E3B26B" : "#FFF8DF", .opacity = .6});
  // What the tide has left.
  for (const Point& q : Points{{62, 716}, {262, 858}, {790, 1098}, {905, 1225}, {1130, 1330}}) {
    Points star = Smooth(Star(q.x, q.y, 12, .42), 4);
    for (Point& at : star) at.y = q.y + (at.y - q.y) * .62;
    s.Path(star, {.fill = "#C98A4E", .stroke = "#C98A4E", .width = 5, .opacity = .5});
    for (Point& at : star) at.y -= 3;
    s.Path(star, {.fill = "#FF8A5C", .stroke = "#FF8A5C", .width = 4});
    s.Circle(q.x, q.y - 3, 2, {.fill = "#FFD9B0"});
  }
  for (const Point& q : Points{{110, 790}, {545, 995}, {640, 1000}, {835, 1150}, {1040, 1290}}) {
    s.Ellipse(q.x + 3, q.y + 3, 8, 4, {.fill = "#B98246", .opacity = .45});
    s.Path("M" + Number(q.x - 8) + "," + Number(q.y + 2) + " q8,-19 16,0 q-8,6 -16,0Z", {.fill = "#FFF4EA"});
    s.Path("M" + Number(q.x) + "," + Number(q.y + 3) + " l-3,-9 M" + Number(q.x) + "," + Number(q.y + 3) +
               " l3,-9",
           {.stroke = "#F2A79A", .width = 1.5});
  }
  s.Close();

  const std::vector<Hue> blossoms{"#FFFFFF", "#FFF3A8", "#FFC2D6", "#D9C8FF"};
  const auto patches = [&](const Points& edge, int count, const char* light, const char* dark) {
    s.OpenClip(edge);
    const auto [l, r] =
        std::minmax_element(edge.begin(), edge.end(), [](Point a, Point b) { return a.x < b.x; });
    const auto [t, b] =
        std::minmax_element(edge.begin(), edge.end(), [](Point a, Point c) { return a.y < c.y; });
    const auto somewhere = [&] { return Point{dice.In(l->x, r->x), dice.In(t->y, b->y)}; };
    for (int i = 0; i < count; ++i) {
      const Point at = somewhere();
      s.Ellipse(at.x, at.y, dice.In(40, 110), dice.In(12, 30),
                {.fill = dice.In(0, 1) < .5 ? light : dark, .opacity = .42, .soft = 4});
    }
    for (int i = 0; i < count * 4; ++i) {
      const Point at = somewhere();
      if (dice.In(0, 1) < .72) {
        Tuft(s, at.x, at.y, dice.In(.65, 1.15), dice.In(0, 1) < .6 ? dark : light);
      } else {
        const Hue petals = dice.Of(blossoms);
        for (int k = 0; k < 3; ++k) {
          const double x = at.x + dice.In(-13, 13), y = at.y + dice.In(-6, 6);
          s.Ellipse(x + 1, y + 2.4, 3.4, 1.8, {.fill = "#3F8F38", .opacity = .5});
          s.Circle(x, y, 2.8, {.fill = petals});
          s.Circle(x, y, 1.1, {.fill = "#FFB92E"});
        }
      }
    }
  };
  const Points grass = Cliff(s, Smooth(meadow), 34, "#D9A06A", "#83CF4E", 9, 3);
  patches(grass, 46, "#A6E05E", "#6DBF48");
  // The path from the quays up to the houses.
  for (const auto& [width, color] : {std::pair{54., "#55A63F"}, {45., "#E9C07E"}, {37., "#FBE3AA"}})
    for (const char* way :
         {"M655,890 C640,850 560,830 500,790 S400,735 330,742",
          "M655,890 C700,870 780,930 860,985 S960,1040 1000,1070", "M600,838 C640,790 640,770 640,740"})
      s.Path(way, {.stroke = color, .width = width, .more = "stroke-linecap=\"round\""});
  s.Close();
  patches(Cliff(s, Smooth(hill), 62, "#D2935F", "#93D957", 10, 11), 22, "#B5EA6B", "#79C94E");
  s.Close();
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

}  // namespace varnholt::draw
