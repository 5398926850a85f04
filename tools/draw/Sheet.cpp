#include "tools/draw/Sheet.h"

#include <cmath>
#include <fmt/format.h>

namespace varnholt::draw {
namespace {

std::string Colors(const std::vector<Stop>& stops) {
  std::string text;
  for (const auto& [at, color] : stops) {
    text += fmt::format("<stop offset=\"{:.3f}\" stop-color=\"{}\"", at, color.substr(0, 7));
    if (color.size() > 7)
      text += fmt::format(" stop-opacity=\"{:.2f}\"", std::stoi(color.substr(7), nullptr, 16) / 255.0);
    text += "/>";
  }
  return text;
}

}  // namespace

std::string Number(double value) {
  std::string text = fmt::format("{:.1f}", value);
  if (text.ends_with(".0")) text.resize(text.size() - 2);
  return text == "-0" ? "0" : text;
}

std::string Outline(const Points& points, bool closed) {
  std::string text;
  for (const Point& p : points) text += (text.empty() ? "M" : " ") + Number(p.x) + "," + Number(p.y);
  return closed ? text + "Z" : text;
}

std::string Sheet::Attributes(const Ink& ink) {
  std::string text = " fill=\"" + ink.fill + "\"";
  if (!ink.stroke.empty())
    text += " stroke=\"" + ink.stroke + "\" stroke-width=\"" + fmt::format("{:.2f}", ink.width) +
            "\" stroke-linejoin=\"round\"";
  if (ink.opacity != 1) text += fmt::format(" opacity=\"{:.2f}\"", ink.opacity);
  if (ink.soft) {
    if (_soft.insert(ink.soft).second)
      _definitions += fmt::format(
          "<filter id=\"soft{0}\" x=\"-50%\" y=\"-50%\" width=\"200%\" height=\"200%\"><feGaussianBlur "
          "stdDeviation=\"{0}\"/></filter>",
          ink.soft);
    text += fmt::format(" filter=\"url(#soft{})\"", ink.soft);
  }
  return ink.more.empty() ? text : text + " " + ink.more;
}

void Sheet::Path(const std::string& outline, const Ink& ink) {
  _shapes += "<path d=\"" + outline + "\"" + Attributes(ink) + "/>\n";
}
void Sheet::Line(const Points& points, const Hue& color, double width, double opacity) {
  Path(Outline(points, false),
       {.stroke = color, .width = width, .opacity = opacity, .more = "stroke-linecap=\"round\""});
}
void Sheet::Ellipse(double x, double y, double rx, double ry, const Ink& ink) {
  _shapes += fmt::format("<ellipse cx=\"{}\" cy=\"{}\" rx=\"{:.2f}\" ry=\"{:.2f}\"{}/>\n", Number(x),
                         Number(y), rx, ry, Attributes(ink));
}
void Sheet::Box(double x, double y, double w, double h, double round, const Ink& ink) {
  _shapes += fmt::format("<rect x=\"{}\" y=\"{}\" width=\"{}\" height=\"{}\" rx=\"{}\"{}/>\n", Number(x),
                         Number(y), Number(w), Number(h), Number(round), Attributes(ink));
}

std::string Sheet::Gradient(Point from, Point to, const std::vector<Stop>& stops) {
  const std::string id = Id();
  _definitions += fmt::format(
      "<linearGradient id=\"{}\" gradientUnits=\"userSpaceOnUse\" x1=\"{}\" y1=\"{}\" x2=\"{}\" "
      "y2=\"{}\">{}</linearGradient>\n",
      id, Number(from.x), Number(from.y), Number(to.x), Number(to.y), Colors(stops));
  return "url(#" + id + ")";
}
std::string Sheet::Ball(double x, double y, double r, const std::vector<Stop>& stops) {
  const std::string id = Id();
  _definitions += fmt::format("<radialGradient id=\"{}\" cx=\"{}\" cy=\"{}\" r=\"{}\">{}</radialGradient>\n",
                              id, x, y, r, Colors(stops));
  return "url(#" + id + ")";
}
std::string Sheet::Clip(const std::string& outline) {
  const std::string id = Id();
  _definitions += "<clipPath id=\"" + id + "\"><path d=\"" + outline + "\"/></clipPath>\n";
  return "url(#" + id + ")";
}

void Sheet::Open(const std::string& attributes) { _shapes += "<g " + attributes + ">\n"; }
void Sheet::OpenAt(double x, double y, double scaleX, double scaleY, double degrees) {
  Open(fmt::format("transform=\"translate({:.2f} {:.2f}) scale({:.4f} {:.4f}) rotate({:.2f})\"", x, y, scaleX,
                   scaleY, degrees));
}
void Sheet::OpenRim(const Hue& color) {
  const std::string id = "rim" + color.substr(1);
  // The shape's own alpha, blurred and hardened: a rim with round corners.
  if (_rims.insert(color).second)
    _definitions +=
        "<filter id=\"" + id +
        "\" x=\"-20%\" y=\"-20%\" width=\"140%\" height=\"150%\"><feGaussianBlur in=\"SourceAlpha\" "
        "stdDeviation=\"2.6\"/><feComponentTransfer result=\"a\"><feFuncA type=\"linear\" slope=\"9\" "
        "intercept=\"-.55\"/></feComponentTransfer><feFlood flood-color=\"" +
        color +
        "\"/><feComposite in2=\"a\" operator=\"in\" result=\"r\"/><feOffset in=\"r\" dy=\"3\" "
        "result=\"s\"/><feMerge><feMergeNode in=\"s\"/><feMergeNode in=\"r\"/><feMergeNode "
        "in=\"SourceGraphic\"/></feMerge></filter>\n";
  Open("filter=\"url(#" + id + ")\"");
}

void Sheet::OpenGlow() {
  const std::string id = Id();
  // White near the shape, soft further out.
  Define(
      "<filter id=\"" + id +
      "\" x=\"-20%\" y=\"-20%\" width=\"140%\" height=\"140%\"><feGaussianBlur in=\"SourceAlpha\" "
      "stdDeviation=\"4\"/><feComponentTransfer result=\"near\"><feFuncA type=\"linear\" slope=\"6\" "
      "intercept=\"-.4\"/></feComponentTransfer><feGaussianBlur in=\"near\" stdDeviation=\"5\" "
      "result=\"far\"/><feFlood flood-color=\"#FFFFFF\"/><feComposite in2=\"near\" operator=\"in\" "
      "result=\"rim\"/><feFlood flood-color=\"#FFFFFF\"/><feComposite in2=\"far\" operator=\"in\" "
      "result=\"light\"/><feMerge><feMergeNode in=\"light\"/><feMergeNode in=\"rim\"/></feMerge></filter>\n");
  Open("filter=\"url(#" + id + ")\"");
}

std::string Sheet::Svg(double left, double top, double width, double height, double scale) const {
  return fmt::format(
      "<svg xmlns=\"http://www.w3.org/2000/svg\" width=\"{}\" height=\"{}\" viewBox=\"{} {} {} "
      "{}\">\n<defs>{}</defs>\n{}</svg>\n",
      width * scale, height * scale, left, top, width, height, _definitions, _shapes);
}

}  // namespace varnholt::draw
