/*
 * Sorts log entries by level: traces go to the providers only, errors to the console first and
 * then to the providers.
 */
#include "base/logging/DefaultLogger.h"

#include "base/logging/LogConsole.h"

namespace varnholt {

// A provider that fails must not fail the code that logs, nor the other providers.
template <class F>
void DefaultLogger::Tell(F tell) {
  for (ILogProvider& provider : _providers) {
    try {
      tell(provider);
    } catch (...) {
      // Straight to the console, for going through Log() would call the failing provider again.
      LogConsole::WriteError("A log provider failed", Exception::Current());
    }
  }
}

void DefaultLogger::WriteError(const std::string& message, const Exception& error) {
  LogConsole::WriteError(message, error);
  Tell([&](ILogProvider& provider) { provider.Error(message, error); });
}

// Debug, Information and Warning match no branch and are dropped.
void DefaultLogger::Log(LogLevel level, const std::string& message, const Exception& error) {
  if (level == LogLevel::Trace) Tell([&](ILogProvider& provider) { provider.Trace(message); });
  if (level == LogLevel::Error) WriteError(message, error);
  if (level == LogLevel::Critical) {
    // Providers hear of a critical entry twice: as an error marked [FATAL], then through
    // Critical() with the plain message.
    WriteError("[FATAL] " + message, error);
    Tell([&](ILogProvider& provider) { provider.Critical(message, error); });
  }
}

}  // namespace varnholt
