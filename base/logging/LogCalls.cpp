#include "base/logging/LogCalls.h"

#include <charconv>

namespace varnholt {

std::string FormatMessage(std::string_view message, std::initializer_list<std::string> values) {
  if (values.size() == 0) return std::string(message);
  std::string text;
  while (!message.empty()) {
    std::size_t index = 0;
    const std::size_t end = message.find('}');
    if (message[0] == '{' && end != std::string_view::npos) {
      const char* stop = message.data() + end;
      const auto [at, error] = std::from_chars(message.data() + 1, stop, index);
      if (error == std::errc() && at == stop && index < values.size()) {
        text += values.begin()[index];
        message.remove_prefix(end + 1);
        continue;
      }
    }
    text += message[0];
    message.remove_prefix(1);
  }
  return text;
}

}  // namespace varnholt
