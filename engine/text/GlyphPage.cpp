#include "engine/text/GlyphPage.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace varnholt {

void GlyphPage::SetPixelsPerUnit(float scale) {
  if (_scale == scale) return;
  _scale = scale;
  _glyphs.clear();
  _x = _y = _rowHeight = 0;
  ++_epoch;
}

const GlyphPage::Glyph& GlyphPage::Find(std::uint32_t glyph, float size, float grown, Color color) {
  // Sizes that differ by less than a quarter of a pixel share their letters.
  const float pixels = std::max(1.f, std::round(size * _scale * 4) / 4);
  // Without alpha: that comes from the letter's mask.
  const std::uint32_t paint = color.r | color.g << 8 | color.b << 16;
  const std::tuple key{glyph, static_cast<std::int32_t>(pixels * 4),
                       static_cast<std::int32_t>(grown * 10'000), paint};
  const auto [at, isNew] = _glyphs.try_emplace(key);
  if (!isNew) return at->second;

  const Typeface::Mask mask = _typeface.Draw(glyph, pixels, grown);
  // Scaling mixes in the pixels beside a letter: around it lies a transparent edge in its own colour.
  const std::int32_t width = mask.width + 2, height = mask.height + 2;
  if (width > kWidth || height > kHighest) return at->second;  // not to be seen
  if (_x + width > _page.width) {
    _x = 0;
    _y += _rowHeight;
    _rowHeight = 0;
  }
  while (_y + height > _page.height && _page.height < kHighest) _page.Grow(_page.height * 2);
  if (_y + height > _page.height) {  // full: begin anew; all texts ask again
    const float scale = std::exchange(_scale, 0);
    SetPixelsPerUnit(scale);
    return Find(glyph, size, grown, color);
  }
  for (std::int32_t row = 0; row < height; ++row) {
    std::uint32_t* to = &_page.pixels[static_cast<std::size_t>(_y + row) * _page.width + _x];
    std::fill_n(to, width, paint);
    if (row == 0 || row > mask.height) continue;
    const std::uint8_t* alpha = &mask.alpha[static_cast<std::size_t>(row - 1) * mask.width];
    for (std::int32_t column = 0; column < mask.width; ++column)
      to[column + 1] |= static_cast<std::uint32_t>(alpha[column]) << 24;
  }
  _page.Painted({_y, _y + height});
  const Vec2 extent{static_cast<float>(mask.width), static_cast<float>(mask.height)};
  const float units = size / pixels;
  at->second.onPage = {{static_cast<float>(_x + 1), static_cast<float>(_y + 1)}, extent};
  at->second.area = {
      {static_cast<float>(mask.left) * units, static_cast<float>(mask.top - mask.height) * units},
      extent * units};
  _x += width;
  _rowHeight = std::max(_rowHeight, height);
  return at->second;
}

}  // namespace varnholt
