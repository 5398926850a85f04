#pragma once
#include <cstdint>
#include <filesystem>
#include <memory>
#include <string_view>
#include <vector>

#include "engine/math/Vec2.h"

namespace varnholt {

// The game's handwriting: tells which letters a text needs and where they go, and draws them as grey masks.
// Long numbers may be written in a narrow hand.
class Typeface {
 public:
  static constexpr const char* kFile = "/usr/share/fonts/truetype/quicksand/Quicksand-Bold.ttf";
  static constexpr const char* kNarrowFile = "/usr/share/fonts/opentype/dosis/Dosis-ExtraBold.otf";

  explicit Typeface(const std::filesystem::path& file = kFile,
                    const std::filesystem::path& narrowFile = kNarrowFile);
  ~Typeface();

  struct Letter {
    std::uint32_t glyph;  // tells the hand too
    float at;             // from the text's start, in em
  };
  // Adds the text's letters and returns its width in em.
  float Shape(std::string_view text, bool narrow, std::vector<Letter>& letters) const;
  float Blank(bool narrow) const;  // em

  struct Mask {
    std::int32_t width = 0, height = 0, left = 0,
                 top = 0;  // pixels; the corner's distance from the pen, y up
    std::vector<std::uint8_t> alpha;
  };
  // `grown`: how far the outline is moved outwards, in em.
  Mask Draw(std::uint32_t glyph, float pixelsPerEm, float grown) const;

 private:
  struct Hand;
  struct Library;
  std::unique_ptr<Library> _library;
};

}  // namespace varnholt
