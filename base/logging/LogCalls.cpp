/*
 * Turns numbers into text and fills them into numbered places in a single pass, so braces inside a
 * value are not filled again.
 */
#include "base/logging/LogCalls.h"

#include <charconv>
#include <fmt/format.h>

namespace varnholt {

std::string LogNumber(std::int64_t value) { return fmt::to_string(value); }
std::string LogNumber(std::uint64_t value) { return fmt::to_string(value); }
std::string LogNumber(double value) { return fmt::to_string(value); }

std::string FormatMessage(std::string_view message, std::initializer_list<std::string> values) {
  if (values.size() == 0) return std::string(message);
  std::string text;
  const char* const end = message.data() + message.size();
  for (const char* at = message.data(); at != end; ++at) {
    std::size_t index = 0;
    if (*at == '{') {
      const auto [close, error] = std::from_chars(at + 1, end, index);
      // With the two values 3 and 5, "Dock {0} of {2}" becomes "Dock 3 of {2}".
      if (error == std::errc() && close != end && *close == '}' && index < values.size()) {
        text += values.begin()[index];
        // Stands on the closing brace; the loop's own step moves past it.
        at = close;
        continue;
      }
    }
    text += *at;
  }
  return text;
}

}  // namespace varnholt
