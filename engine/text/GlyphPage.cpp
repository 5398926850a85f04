#include "engine/text/GlyphPage.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace varnholt {

void GlyphPage::SetPixelsPerUnit(float scale) {
  if (_scale == scale) return;
  _scale = scale;
  _glyphs.clear();
  std::fill(_page.pixels.begin(), _page.pixels.end(), 0x00FFFFFFu);
  _x = _y = _rowHeight = 0;
  ++_epoch;
  ++_page.version;
}

const GlyphPage::Glyph& GlyphPage::Find(std::uint32_t glyph, float size, float grown) {
  // Sizes that differ by less than a quarter of a pixel share their letters.
  const float pixels = std::round(size * _scale * 4) / 4;
  const std::tuple key{glyph, static_cast<std::int32_t>(pixels * 4),
                       static_cast<std::int32_t>(grown * 10'000)};
  const auto [at, isNew] = _glyphs.try_emplace(key);
  if (!isNew) return at->second;

  constexpr std::int32_t kGap = 2;  // scaled letters look at their neighbours
  const Typeface::Mask mask = _typeface.Draw(glyph, pixels, grown);
  if (mask.width + kGap > _page.width || mask.height + kGap > _page.height) return at->second;  // unseen
  if (_x + mask.width + kGap > _page.width) {
    _x = 0;
    _y += _rowHeight;
    _rowHeight = 0;
  }
  if (_y + mask.height + kGap > _page.height) {  // full: begin anew; all texts ask again
    const float scale = std::exchange(_scale, 0);
    SetPixelsPerUnit(scale);
    return Find(glyph, size, grown);
  }
  for (std::int32_t row = 0; row < mask.height; ++row)
    for (std::int32_t column = 0; column < mask.width; ++column) {
      const std::uint32_t alpha = mask.alpha[static_cast<std::size_t>(row) * mask.width + column];
      _page.pixels[static_cast<std::size_t>(_y + row) * _page.width + _x + column] = alpha << 24 | 0xFFFFFF;
    }
  ++_page.version;
  const Vec2 extent{static_cast<float>(mask.width), static_cast<float>(mask.height)};
  const float units = size / pixels;
  at->second.onPage = {{static_cast<float>(_x), static_cast<float>(_y)}, extent};
  at->second.area = {
      {static_cast<float>(mask.left) * units, static_cast<float>(mask.top - mask.height) * units},
      extent * units};
  _x += mask.width + kGap;
  _rowHeight = std::max(_rowHeight, mask.height + kGap);
  return at->second;
}

}  // namespace varnholt
