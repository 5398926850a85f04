#include "tools/draw/Drawing.h"

#include <cmath>
#include <cstdint>
#include <fmt/format.h>

namespace varnholt::draw {
namespace {

// Raise it when the same shapes become other pixels than before: then everything is painted anew.
constexpr int kPaintersVersion = 1;

std::string Shapes(const Picture& picture, const std::function<void(Sheet&)>& draw) {
  if (!draw) return "";
  Sheet sheet;
  draw(sheet);
  return sheet.Svg(picture.left, picture.top, picture.width, picture.height, picture.scale);
}

}  // namespace

std::string Mark(const std::string& text) {
  std::uint64_t sum = 14695981039346656037u;
  for (const char letter : text) sum = (sum ^ static_cast<unsigned char>(letter)) * 1099511628211u;
  return fmt::format("{:016x}", sum);
}

Drawing::Drawing(const Picture& picture)
    : width(int(std::ceil(picture.width * picture.scale))),
      height(int(std::ceil(picture.height * picture.scale))),
      _shapes(Shapes(picture, picture.draw)),
      _without(Shapes(picture, picture.without)) {
  mark = Mark(fmt::format("{} {} {} ", kPaintersVersion, width, height) + _shapes + _without);
}

Pixels Drawing::Paint() const {
  Pixels pixels = Render(_shapes, width, height);
  if (!_without.empty()) pixels.KeepWhatDiffers(Render(_without, width, height));
  pixels.SpreadEdges();
  return pixels;
}

}  // namespace varnholt::draw
