#include "tools/draw/Shade.h"

#include <algorithm>
#include <cmath>
#include <fmt/format.h>

namespace varnholt::draw {
namespace {

// Colours are mixed as an eye sees them (OKLab), so that shadows keep their strength and lean to blue.
struct Seen {
  double light, a, b;
};

double Linear(double c) { return c <= .04045 ? c / 12.92 : std::pow((c + .055) / 1.055, 2.4); }
double Gamma(double c) {
  c = std::clamp(c, 0.0, 1.0);
  return c <= .0031308 ? 12.92 * c : 1.055 * std::pow(c, 1 / 2.4) - .055;
}

Seen See(const Hue& hue) {
  const auto part = [&](std::size_t at) { return Linear(std::stoi(hue.substr(at, 2), nullptr, 16) / 255.0); };
  const double r = part(1), g = part(3), b = part(5);
  const double l = std::cbrt(.4122214708 * r + .5363325363 * g + .0514459929 * b);
  const double m = std::cbrt(.2119034982 * r + .6806995451 * g + .1073969566 * b);
  const double s = std::cbrt(.0883024619 * r + .2817188376 * g + .6299787005 * b);
  return {.2104542553 * l + .7936177850 * m - .0040720468 * s,
          1.9779984951 * l - 2.4285922050 * m + .4505937099 * s,
          .0259040371 * l + .7827717662 * m - .8086757660 * s};
}

Hue Write(Seen c) {
  const double l = std::pow(c.light + .3963377774 * c.a + .2158037573 * c.b, 3);
  const double m = std::pow(c.light - .1055613458 * c.a - .0638541728 * c.b, 3);
  const double s = std::pow(c.light - .0894841775 * c.a - 1.2914855480 * c.b, 3);
  const auto part = [](double v) { return static_cast<int>(std::lround(255 * Gamma(v))); };
  return fmt::format("#{:02X}{:02X}{:02X}", part(4.0767416621 * l - 3.3077115913 * m + .2309699292 * s),
                     part(-1.2684380046 * l + 2.6097574011 * m - .3413193965 * s),
                     part(-.0041960863 * l - .7034186147 * m + 1.7076147010 * s));
}

}  // namespace

double Lightness(const Hue& color) { return See(color).light; }

Hue Mix(const Hue& a, const Hue& b, double k) {
  const Seen p = See(a), q = See(b);
  return Write({p.light + (q.light - p.light) * k, p.a + (q.a - p.a) * k, p.b + (q.b - p.b) * k});
}

Hue Shade(const Hue& color, double k) {
  const Seen c = See(color);
  if (k >= 0)
    return Write({c.light + (1 - c.light) * .62 * k, c.a * (1 - .30 * k), c.b * (1 - .25 * k) + .020 * k});
  k = -k;
  const double grey = std::max(0.0, 1 - std::hypot(c.a, c.b) / .10);
  return Write({c.light * (1 - .40 * k), c.a * (1 + .05 * k) + (.004 + .012 * grey) * k,
                c.b * (1 - .08 * k) - (.030 + .012 * grey) * k});
}

Hue Tone(const Hue& color, Solid n) {
  constexpr Solid kLight{0.02, 0.56, 0.83};
  double length = std::sqrt(n.x * n.x + n.y * n.y + n.z * n.z);
  if (length == 0) length = 1;
  const double t = (n.x * kLight.x + n.y * kLight.y + n.z * kLight.z) / length;
  return Shade(color, t > .45 ? (t - .45) * .8 : (t - .45) * .85);
}

}  // namespace varnholt::draw
