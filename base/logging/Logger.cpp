/*
 * Passes errors and critical messages to the console first and then to the crash reporter, while
 * the other levels are dropped.
 */
#include "base/logging/Logger.h"

#include "base/logging/CallStack.h"
#include "base/logging/LogConsole.h"

namespace varnholt {
namespace {

constexpr std::size_t kLongestTitle = 100;  // characters

// Cuts UTF-8 text between characters: a byte of the form 10xxxxxx continues one and isn't counted.
// With count 2, "aéb" is cut before the b, after three bytes; shorter text comes back whole.
std::string FirstCharacters(const std::string& text, std::size_t count) {
  std::size_t end = 0;
  for (; end < text.size(); ++end) {
    const bool starts = (static_cast<unsigned char>(text[end]) & 0xC0) != 0x80;
    if (starts && count-- == 0) break;
  }
  return text.substr(0, end);
}

}  // namespace

void Logger::Log(LogLevel level, const std::string& message, const Exception& error) {
  if (level != LogLevel::Error && level != LogLevel::Critical) return;
  const std::string text = level == LogLevel::Critical ? "[FATAL] " + message : message;
  LogConsole::WriteError(text, error);
  // Read once, so that the pointer tested is the one used, even if another thread sets it
  // meanwhile.
  ICrashReporter* const reporter = CrashReporter;
  if (!reporter) return;
  try {
    Report(*reporter, text, error);
  } catch (...) {  // it must not fail the code that logs
    LogConsole::WriteError("The crash reporter failed", Exception::Current());
  }
}

void Logger::Report(ICrashReporter& reporter, const std::string& message, const Exception& error) {
  reporter.Log("Error! Message: " + message + (error ? "\nException: " + error.Message() : "") +
               "\nStackTrace: \n" + CallStack());
  reporter.RecordException(
      error ? error
            : Exception::Make<CrashReportUnspecifiedException>(FirstCharacters(message, kLongestTitle)));
}

}  // namespace varnholt
