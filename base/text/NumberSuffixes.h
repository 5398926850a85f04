#pragma once
#include <array>
#include <string>

namespace varnholt {

// What stands behind large amounts: K, M, B, T, then aa, ab, … cz; each a thousand times the one before.
struct NumberSuffixes {
  static constexpr int KTraditionalSuffixCount = 4, KLettersInAlphabet = 26;
  static constexpr int KSuffixDelimiter = 3;  // decimal digits from one to the next
  static constexpr int KMaxNumber = 82;
  static const std::array<std::string, KMaxNumber>& Suffixes();
};

}  // namespace varnholt
