#pragma once
#include <random>
#include <set>
#include <string>
#include <utility>
#include <vector>

#include "tools/draw/Shade.h"

namespace varnholt::draw {

struct Point {
  double x, y;
};
using Points = std::vector<Point>;

// How a shape is filled and edged. Colours may be a gradient that the sheet has made.
struct Ink {
  std::string fill = "none";
  std::string stroke = "";
  double width = 0;
  double opacity = 1;
  int soft = 0;           // blurred so far
  std::string more = "";  // other attributes, as they are
};

struct Stop {
  double at;
  Hue color;
};

// Luck that falls the same way each time.
class Dice {
 public:
  explicit Dice(unsigned seed) : _engine(seed) {}
  double In(double low, double high) {
    return low + (high - low) * static_cast<double>(_engine()) / 4294967295.0;
  }
  template <class T>
  const T& Of(const std::vector<T>& list) {
    return list[_engine() % list.size()];
  }

 private:
  std::mt19937 _engine;
};

std::string Number(double value);  // one decimal at most
std::string Outline(const Points& points, bool closed = true);

// A drawing in the making: vector shapes, one over the other. y points down.
class Sheet {
 public:
  void Path(const Points& points, const Ink& ink) { Path(Outline(points), ink); }
  void Path(const std::string& outline, const Ink& ink);
  void Line(const Points& points, const Hue& color, double width, double opacity = 1);
  void Circle(double x, double y, double r, const Ink& ink) { Ellipse(x, y, r, r, ink); }
  void Ellipse(double x, double y, double rx, double ry, const Ink& ink);
  void Box(double x, double y, double w, double h, double round, const Ink& ink);

  // Colours that change from one point to another.
  std::string Gradient(Point from, Point to, const std::vector<Stop>& stops);
  std::string Down(double y0, double y1, const std::vector<Stop>& stops) {
    return Gradient({0, y0}, {0, y1}, stops);
  }
  // From a light spot inside a shape outwards; places are fractions of the shape.
  std::string Ball(double x, double y, double r, const std::vector<Stop>& stops);
  std::string Clip(const std::string& outline);
  void Define(const std::string& definition) { _definitions += definition; }

  void Open(const std::string& attributes);
  void Close() { _shapes += "</g>\n"; }
  void OpenClip(const Points& points) { Open("clip-path=\"" + Clip(Outline(points)) + "\""); }
  void OpenAt(double x, double y, double scaleX, double scaleY, double degrees = 0);
  // A dark rim around all that follows, as icons have it.
  void OpenRim(const Hue& color = "#173A5E");
  // Only the light around all that follows.
  void OpenGlow();

  std::string Svg(double left, double top, double width, double height, double scale) const;

 private:
  std::string Attributes(const Ink& ink);
  std::string Id() { return "i" + std::to_string(++_ids); }
  std::string _shapes, _definitions;
  std::set<int> _soft;
  std::set<Hue> _rims;
  int _ids = 0;
};

}  // namespace varnholt::draw
