#pragma once
#include <functional>
#include <string>
#include <string_view>

#include "base/errors/Exception.h"

namespace varnholt {

// Where log lines end up: standard error, with the words that matter in colour on a terminal.
class LogConsole {
 public:
  static void WriteError(const std::string& message, const Exception& error);
  static void Write(const std::string& line);
  static std::string Colorize(std::string_view line);

  // Takes the errors instead, from whichever thread; tests listen here.
  static inline std::function<void(const std::string& line)> Listener;
};

}  // namespace varnholt
