#pragma once
#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

#include "engine/math/Rect.h"
#include "engine/render/ISprites.h"
#include "engine/text/TextStyle.h"
#include "engine/text/Typeface.h"

namespace varnholt {

// Where the letters and icons of a text go. Needs no screen: every device breaks its lines at the same
// places.
struct TextLayout {
  struct Letter {
    std::uint32_t glyph;
    Vec2 pen;
    float size;
    Color color;
  };
  struct Icon {
    const Sprite* sprite;
    Rect area;
  };
  struct Link {
    Rect area;
    std::string address;
  };
  struct Underline {
    Rect area;
    Color color;
  };
  std::vector<Letter> letters;
  std::vector<Icon> icons;
  std::vector<Link> links;
  std::vector<Underline> underlines;
  Vec2 size;  // what the text takes

  // `wrapWidth` 0: lines end only at <br>. The text stands around 0,0: its middle for centred texts, else the
  // edge it is aligned to; vertically always its middle.
  static TextLayout Of(std::string_view markup, const TextStyle& style, Align align, float wrapWidth,
                       const Typeface& typeface, const ISprites& sprites);
};

}  // namespace varnholt
