#pragma once
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/render/Color.h"

namespace varnholt {

// A stretch of a marked-up text that looks the same all through.
struct TextSpan {
  std::string text;
  std::optional<Color> color;
  float sizeFactor = 1, sizeChange = 0;  // of the style's size, and units added to that
  bool together = false;                 // not to be broken at its blanks
  bool underlined = false;
  std::string link;
  std::string icon;  // a picture of letter height instead of a text
  bool lineBreak = false;

  float SizeFor(float styleSize) const { return styleSize * sizeFactor + sizeChange; }
};

// Knows <br>, <color=#RRGGBBAA>, <color=blue>, <size=+N>, <size=-N>, <size=N>, <size=N%>, <nobr>, <u>,
// <link="…">, <sprite … name="…"> and what closes them, nested freely. An unknown tag is text.
std::vector<TextSpan> ReadMarkup(std::string_view text);

// #RRGGBB, #RRGGBBAA or a plain name; nothing when it is neither.
std::optional<Color> ReadColor(std::string_view text);

}  // namespace varnholt
