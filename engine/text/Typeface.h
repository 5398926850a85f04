#pragma once
#include <cstdint>
#include <filesystem>
#include <memory>
#include <string_view>
#include <vector>

#include "engine/math/Vec2.h"

namespace varnholt {

// The game's two fonts, the usual one and a narrow one for long numbers. Tells which letters a text needs and
// where they go, and draws them as grey masks.
class Typeface {
 public:
  static constexpr const char* kFile = "/usr/share/fonts/truetype/quicksand/Quicksand-Bold.ttf";
  static constexpr const char* kNarrowFile = "/usr/share/fonts/opentype/dosis/Dosis-ExtraBold.otf";

  explicit Typeface(const std::filesystem::path& file = kFile,
                    const std::filesystem::path& narrowFile = kNarrowFile);
  ~Typeface();

  struct Letter {
    std::uint32_t glyph;  // its number in the font; the highest bit stands for the narrow one
    float at;             // from the text's start, in em
  };
  // Adds the text's letters and returns its width in em.
  float Shape(std::string_view text, bool narrow, std::vector<Letter>& letters) const;
  float Blank(bool narrow) const;  // em

  struct Mask {
    std::int32_t width = 0, height = 0;  // pixels
    std::int32_t left = 0, top = 0;      // of its upper left corner, from the pen, y up
    std::vector<std::uint8_t> alpha;
  };
  // `grown`: how far the outline is moved outwards, in em.
  Mask Draw(std::uint32_t glyph, float pixelsPerEm, float grown) const;

 private:
  struct Font;
  struct Library;
  std::unique_ptr<Library> _library;
};

}  // namespace varnholt
