#pragma once
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// What is new, in words.
class NewsTexts final : public LocalizationKeys {
 public:
  using LocalizationKeys::LocalizationKeys;
  Text Version(const Text& version) const { return Say("Version", version); }
  Text Lines(const std::string& term) const {
    return Say(term.c_str(), Colorize("-", ZQVColors::DarkOrange));
  }
};

}  // namespace varnholt
