#include "game/cheats/CheatOption.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <fmt/ranges.h>
#include <stdexcept>

namespace varnholt {

double CheatOption::NumberOf(const std::string& text) {
  double value = 0;
  const char* end = text.data() + text.size();
  const auto [stop, error] = std::from_chars(text.data(), end, value);
  if (error != std::errc() || stop != end || std::isnan(value))
    throw std::runtime_error("\"" + text + "\" is no number");
  return value;
}
std::string CheatOption::TextOf(double number) { return fmt::format("{}", number); }

// Add7x1minBoost: Add 7x1min boost
std::string CheatOption::Label() const {
  if (!label.empty()) return label;
  std::string words;
  bool counted = false;
  for (const char c : name) {
    const bool capital = c >= 'A' && c <= 'Z', digit = c >= '0' && c <= '9';
    if (!words.empty() && (capital || (digit && !counted))) words += ' ';
    words += !words.empty() && capital ? static_cast<char>(c - 'A' + 'a') : c;
    counted |= digit;
  }
  return words;
}

void CheatOption::Set(const std::string& text) const {
  if (!write) throw std::runtime_error(name + " can only be read");
  if (kind == Kind::Number) {
    const double number = NumberOf(text);
    write(TextOf(std::clamp(whole ? std::trunc(number) : number, range.least, range.most)));
    return;
  }
  if (!choices.empty() && std::ranges::find(choices, text) == choices.end())
    throw std::runtime_error(fmt::format("{} can be {}", name, fmt::join(choices, ", ")));
  write(text);
}

void CheatOption::Step(int steps) const {
  if (kind == Kind::Key) {
    Set("");
  } else if (kind == Kind::Number) {
    Set(TextOf(NumberOf(read()) + steps * range.step));
  } else {
    const auto count = static_cast<std::ptrdiff_t>(choices.size());
    const auto now = std::ranges::find(choices, read()) - choices.begin();
    Set(choices[static_cast<std::size_t>((now % count + steps + count) % count)]);
  }
}

}  // namespace varnholt
