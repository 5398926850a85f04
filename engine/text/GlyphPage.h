#pragma once
#include <cstdint>
#include <map>
#include <tuple>

#include "engine/math/Rect.h"
#include "engine/render/Color.h"
#include "engine/render/PixelPage.h"
#include "engine/text/Typeface.h"

namespace varnholt {

// Every letter that was ever shown, drawn once in each of its colours: without a graphics card, colouring it
// whenever it is shown takes three times as long.
class GlyphPage {
 public:
  static constexpr std::int32_t kNumber = 1000;

  explicit GlyphPage(const Typeface& typeface) : _typeface(typeface) {}

  struct Glyph {
    Rect onPage;  // pixels
    Rect area;    // units, from the pen
  };
  const Glyph& Find(std::uint32_t glyph, float size, float grown, Color color = {});
  // Letters are drawn for the screen they are shown on. Texts must be drawn anew afterwards.
  void SetPixelsPerUnit(float scale);
  const PixelPage& Page() const { return _page; }
  // Rises when letters have changed their places: what was drawn before is then wrong.
  std::int32_t Epoch() const { return _epoch; }

 private:
  const Typeface& _typeface;
  static constexpr std::int32_t kWidth = 2048, kHighest = 4096;  // what every phone can show
  PixelPage _page{kNumber, kWidth, 512};                         // grows with the number of letters
  float _scale = 1;
  std::int32_t _epoch = 0;
  std::map<std::tuple<std::uint32_t, std::int32_t, std::int32_t, std::uint32_t>, Glyph> _glyphs;
  std::int32_t _x = 0, _y = 0, _rowHeight = 0;  // where the next letter goes
};

}  // namespace varnholt
