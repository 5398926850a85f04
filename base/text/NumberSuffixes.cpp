#include "base/text/NumberSuffixes.h"

namespace varnholt {

const std::array<std::string, NumberSuffixes::KMaxNumber>& NumberSuffixes::Suffixes() {
  static const auto suffixes = [] {
    std::array<std::string, KMaxNumber> all{"K", "M", "B", "T"};
    for (int i = 0; i < KMaxNumber - KTraditionalSuffixCount; ++i)
      all[KTraditionalSuffixCount + i] = {static_cast<char>('a' + i / KLettersInAlphabet),
                                          static_cast<char>('a' + i % KLettersInAlphabet)};
    return all;
  }();
  return suffixes;
}

}  // namespace varnholt
