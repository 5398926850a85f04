#pragma once
#include <cstdint>
#include <fmt/format.h>
#include <random>
#include <string>

namespace varnholt {

// A name that nothing else has, such as "3f2b8c1e-9d04-4a7b-8c55-0e6f1a2b3c4d". It doesn't come from the
// game's own luck: two devices must never get the same.
inline std::string NewId() {
  std::random_device random;
  const std::uint32_t a = random(), b = random(), c = random(), d = random();
  return fmt::format("{:08x}-{:04x}-4{:03x}-{:x}{:03x}-{:04x}{:08x}", a, b >> 16, b & 0xFFF, 8 + (c >> 30),
                     c >> 16 & 0xFFF, c & 0xFFFF, d);
}

}  // namespace varnholt
