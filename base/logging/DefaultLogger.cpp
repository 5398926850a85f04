#include "base/logging/DefaultLogger.h"

#include "base/logging/LogConsole.h"

namespace varnholt {

void DefaultLogger::Log(LogLevel level, const std::string& message, const Exception& error) {
  if (level == LogLevel::Error) LogConsole::WriteError(message, error);
  if (level == LogLevel::Critical) LogConsole::WriteError("[FATAL] " + message, error);
}

}  // namespace varnholt
