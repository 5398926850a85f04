#pragma once
#include <cstdint>

namespace varnholt {

struct Color {
  std::uint8_t r = 255, g = 255, b = 255, a = 255;
  bool operator==(const Color&) const = default;
  // 0xRRGGBB
  static constexpr Color Rgb(std::uint32_t hex, std::uint8_t alpha = 255) {
    return {static_cast<std::uint8_t>(hex >> 16), static_cast<std::uint8_t>(hex >> 8),
            static_cast<std::uint8_t>(hex), alpha};
  }
  constexpr Color WithAlpha(float alpha) const {
    return {r, g, b, static_cast<std::uint8_t>(alpha * 255 + 0.5f)};
  }
  // Each part times that of the other colour, as coloured light falls on a sail.
  constexpr Color operator*(Color o) const {
    return {static_cast<std::uint8_t>(r * o.r / 255), static_cast<std::uint8_t>(g * o.g / 255),
            static_cast<std::uint8_t>(b * o.b / 255), static_cast<std::uint8_t>(a * o.a / 255)};
  }
};

}  // namespace varnholt
