#pragma once
#include <cstdint>
#include <string_view>

namespace varnholt {

// SpookyHash V2 of a short text, both seeds 0: the same 128 bits on every machine and in every version of the
// game.
struct SpookyHash {
  std::uint64_t High = 0, Low = 0;
  explicit SpookyHash(std::string_view text);  // throws from 192 bytes on
};

}  // namespace varnholt
