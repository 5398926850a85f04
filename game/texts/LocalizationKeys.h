#pragma once
#include <fmt/format.h>
#include <string>

#include "base/text/NumberFormatter.h"
#include "engine/text/Texts.h"
#include "game/texts/InlineIcons.h"

namespace varnholt {

// All texts with values in them, in the player's language: amounts with their icons, times, prices.
class LocalizationKeys {
 public:
  explicit LocalizationKeys(const Texts& texts) : _texts(texts) {}

  static std::string Cash(double amount) { return With(InlineIcons::Cash, Minify(amount)); }
  static std::string SuperCash(double amount) {
    return With(InlineIcons::SuperCash, NumberFormatter::FormatSuperCash(amount));
  }
  static std::string Energy(std::int32_t energy) { return With(InlineIcons::Energy, fmt::to_string(energy)); }

  std::string Level(std::int32_t level) const { return Say("Level", level); }

 private:
  static std::string Minify(double value) { return NumberFormatter::MinifyFormat(value); }
  static std::string With(const char* icon, const std::string& text) {
    return fmt::format("{} {}", icon, text);
  }
  template <class... A>
  std::string Say(const char* term, const A&... values) const {
    return fmt::format(fmt::runtime(_texts.Get(term)), values...);
  }

  const Texts& _texts;
};

}  // namespace varnholt
