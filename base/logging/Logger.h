#pragma once
#include <atomic>
#include <stdexcept>

#include "base/container/Serves.h"
#include "base/logging/ICrashReporter.h"
#include "base/logging/IMVPLogger.h"

namespace varnholt {

// Passes on errors only: to the console, and to the crash reporter once there is one.
class Logger final : public IMVPLogger {
 public:
  using Interfaces = Serves<IMVPLogger>;
  void Log(LogLevel level, const std::string& message, const Exception& error) override;

  // Set as the last step of the crash reporter's own start. Workers log too.
  static inline std::atomic<ICrashReporter*> CrashReporter = nullptr;

 private:
  static void Report(ICrashReporter& reporter, const std::string& message, const Exception& error);
};

// What the crash reporter gets for an error that was logged without an exception.
class CrashReportUnspecifiedException : public std::runtime_error {
 public:
  using std::runtime_error::runtime_error;
};

}  // namespace varnholt
