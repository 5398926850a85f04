#pragma once
#include <string>
#include <string_view>

namespace varnholt {

// Islands take some KB. What claims to be larger is damaged, or no savegame, and must not fill the memory.
inline constexpr std::size_t kLargestSavegame = 4 << 20;

// Packs a savegame's text into a text that fits into JSON: Base64 of its length (4 bytes, low one first) and
// gzip.
class GzipCompression {
 public:
  static std::string Compress(std::string_view content);
  // Throws when the text was not made by Compress, or claims to be larger than any savegame can be.
  static std::string Decompress(std::string_view content);
};

}  // namespace varnholt
