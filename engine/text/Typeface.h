#pragma once
#include <cstdint>
#include <filesystem>
#include <memory>
#include <string_view>
#include <vector>

#include "engine/math/Vec2.h"

namespace varnholt {

// One typeface: tells which letters a text needs and where they go, and draws them as grey masks.
class Typeface {
 public:
  explicit Typeface(const std::filesystem::path& file);
  ~Typeface();

  struct Letter {
    std::uint32_t glyph;
    float at;       // from the text's start, in em
    float advance;  // in em
  };
  std::vector<Letter> Shape(std::string_view text) const;

  struct Mask {
    std::int32_t width = 0, height = 0, left = 0,
                 top = 0;  // pixels; the corner's distance from the pen, y up
    std::vector<std::uint8_t> alpha;
  };
  // `grown`: how far the outline is moved outwards, in em.
  Mask Draw(std::uint32_t glyph, float pixelsPerEm, float grown) const;

 private:
  struct Library;
  std::unique_ptr<Library> _library;
};

}  // namespace varnholt
