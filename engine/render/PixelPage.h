#pragma once
#include <cstdint>
#include <vector>

namespace varnholt {

// A page that is painted while the game runs, such as the one that holds the letters. Knows no graphics card.
struct PixelPage {
  PixelPage(std::int32_t number, std::int32_t width, std::int32_t height)
      : number(number), width(width), height(height), pixels(static_cast<std::size_t>(width) * height) {}
  std::int32_t number;  // as sprites and draw lists name it
  std::int32_t width, height;
  std::vector<std::uint32_t> pixels;  // bytes red, green, blue, alpha; not premultiplied
  std::uint64_t version = 1;          // rises with every change
};

}  // namespace varnholt
