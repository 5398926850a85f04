#include "tools/draw/Pose.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace varnholt::draw {
namespace {

constexpr double kPi = std::numbers::pi;
const double kElevation = 35 * kPi / 180;
const double kAcross = std::cos(kPi / 4), kDown = std::sin(kPi / 4) * std::sin(kElevation),
             kUp = std::cos(kElevation);

Point Between(Point a, Point b, double k) { return {a.x + (b.x - a.x) * k, a.y + (b.y - a.y) * k}; }

}  // namespace

Pose::Pose(Sheet& sheet, double x, double y, double degrees, double size)
    : sheet(sheet),
      x(x),
      y(y),
      size(size),
      _cos(std::cos(degrees * kPi / 180)),
      _sin(std::sin(degrees * kPi / 180)) {}

Point Pose::operator()(Solid p) const {
  p = Turned(p);
  return {x + (p.x - p.y) * kAcross * size, y + ((p.x + p.y) * kDown - p.z * kUp) * size};
}

double Pose::Depth(double px, double py) const {
  const Solid p = Turned({px, py, 0});
  return p.x + p.y;
}

Points Pose::Loft(const Solids& low, const Solids& top, const Hue& color, double soft,
                  const std::vector<Band>& bands) const {
  const std::size_t n = low.size();
  Points a, b;
  for (const Solid& p : low) a.push_back((*this)(p));
  for (const Solid& p : top) b.push_back((*this)(p));
  const auto doubleArea = [](const Points& q) {
    double sum = 0;
    for (std::size_t i = 0; i < q.size(); ++i) {
      const Point &p = q[i], &r = q[(i + 1) % q.size()];
      sum += p.x * r.y - r.x * p.y;
    }
    return sum;
  };
  const double around = doubleArea(b);
  std::vector<bool> front(n);
  for (std::size_t i = 0; i < n; ++i) {
    const std::size_t j = (i + 1) % n;
    const double face = doubleArea({a[i], a[j], b[j], b[i]});
    front[i] = face * around > 0 && std::abs(face) > 1e-6;
  }
  for (std::size_t start = 0; start < n; ++start) {
    if (!front[start] || front[(start + n - 1) % n]) continue;
    std::vector<std::size_t> run{start};
    for (std::size_t j = start; front[j] && run.size() <= n;) run.push_back(j = (j + 1) % n);
    const auto middle = [&](std::size_t i) { return (a[i].x + b[i].x) / 2; };
    const double x1 = middle(run.front()), x2 = middle(run.back());
    if (std::abs(x2 - x1) < .5) continue;

    const auto stops = [&](const Hue& hue) {
      std::vector<Stop> raw;
      for (std::size_t k = 0; k + 1 < run.size(); ++k) {
        const std::size_t p = run[k], q = run[k + 1];
        const Solid e{top[q].x - top[p].x, top[q].y - top[p].y, top[q].z - top[p].z};
        const Solid u{low[p].x - top[p].x, low[p].y - top[p].y, low[p].z - top[p].z};
        Solid m = Turned({e.y * u.z - e.z * u.y, e.z * u.x - e.x * u.z, e.x * u.y - e.y * u.x});
        if (m.x + m.y + m.z * .9 < 0) m = {-m.x, -m.y, -m.z};
        const Hue tone = Tone(hue, m);
        for (const std::size_t i : {p, q})
          raw.push_back({std::clamp((middle(i) - x1) / (x2 - x1), 0.0, 1.0), tone});
      }
      // Neighbours blend into each other unless the corner between them is sharp.
      std::vector<Stop> smooth{raw.front()};
      for (std::size_t k = 1; k + 1 < raw.size(); k += 2) {
        if (std::abs(Lightness(raw[k].color) - Lightness(raw[k + 1].color)) < .07) {
          smooth.push_back({raw[k].at, Mix(raw[k].color, raw[k + 1].color, .5)});
        } else {
          smooth.push_back(raw[k]);
          smooth.push_back(raw[k + 1]);
        }
      }
      smooth.push_back(raw.back());
      return smooth;
    };
    const auto strip = [&](double from, double to, const Hue& hue) {
      Points outline;
      for (const std::size_t i : run) outline.push_back(Between(a[i], b[i], from));
      for (auto i = run.rbegin(); i != run.rend(); ++i) outline.push_back(Between(a[*i], b[*i], to));
      const std::string fill = sheet.Gradient({x1, 0}, {x2, 0}, stops(hue));
      sheet.Path(outline, {.fill = fill, .stroke = fill, .width = soft});
    };
    strip(0, 1, color);
    for (const Band& band : bands) strip(band.from, band.to, band.color);
  }
  return b;
}

Points Pose::Prism(const Points& ring, double z0, double z1, const Hue& color, const Block& block) const {
  Point middle{0, 0};
  for (const Point& p : ring)
    middle = {middle.x + p.x / double(ring.size()), middle.y + p.y / double(ring.size())};
  Solids low, high;
  for (const Point& p : ring) {
    low.push_back({p.x, p.y, z0});
    high.push_back(
        {middle.x + (p.x - middle.x) * block.taper, middle.y + (p.y - middle.y) * block.taper, z1});
  }
  const Points b = Loft(low, high, color, block.soft, block.bands);
  const Hue& roof = block.top.empty() ? color : block.top;
  const Hue tone = Tone(roof, {0, 0, 1});
  sheet.Path(b, {.fill = tone, .stroke = tone, .width = block.soft});
  if (block.rim > 0) {
    const auto [left, right] =
        std::minmax_element(b.begin(), b.end(), [](Point p, Point q) { return p.x < q.x; });
    const auto [upper, lower] =
        std::minmax_element(b.begin(), b.end(), [](Point p, Point q) { return p.y < q.y; });
    sheet.Path(b, {.stroke = sheet.Gradient({left->x, upper->y}, {right->x, lower->y},
                                            {{0, Shade(roof, .75)}, {1, Shade(roof, .15)}}),
                   .width = 1.6 * std::sqrt(size),
                   .opacity = block.rim});
  }
  return b;
}

Points Box(double x, double y, double w, double h, double r, int n) {
  if (r <= 0)
    return {{x - w / 2, y - h / 2}, {x + w / 2, y - h / 2}, {x + w / 2, y + h / 2}, {x - w / 2, y + h / 2}};
  Points ring;
  const struct {
    double x, y, degrees;
  } corners[] = {{x + w / 2 - r, y - h / 2 + r, -90},
                 {x + w / 2 - r, y + h / 2 - r, 0},
                 {x - w / 2 + r, y + h / 2 - r, 90},
                 {x - w / 2 + r, y - h / 2 + r, 180}};
  for (const auto& corner : corners)
    for (int i = 0; i <= n; ++i) {
      const double a = (corner.degrees + 90.0 * i / n) * kPi / 180;
      ring.push_back({corner.x + r * std::cos(a), corner.y + r * std::sin(a)});
    }
  return ring;
}

Points Disc(double x, double y, double r, int steps) {
  Points ring;
  for (int i = 0; i < steps; ++i)
    ring.push_back({x + r * std::cos(2 * kPi * i / steps), y + r * std::sin(2 * kPi * i / steps)});
  return ring;
}

Points Star(double x, double y, double r, double inner, int tips) {
  Points ring;
  for (int i = 0; i < 2 * tips; ++i) {
    const double length = i % 2 ? r * inner : r;
    ring.push_back({x + length * std::sin(kPi * i / tips), y + length * std::cos(kPi * i / tips)});
  }
  return ring;
}

}  // namespace varnholt::draw
