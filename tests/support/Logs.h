#pragma once
#include <gtest/gtest.h>
#include <string>
#include <vector>

#include "base/logging/ILogger.h"
#include "base/logging/IMVPLogger.h"

// Logs for whatever a test makes, the game's own code or packages.
namespace varnholt {

struct LogLines final : IMVPLogger, ILogger {
  void Log(LogLevel level, const std::string& message, const Exception&) override {
    lines.push_back(message);
    if (level >= LogLevel::Error) errors.push_back(message);
  }
  std::vector<std::string> lines, errors;  // errors are lines, too
};

struct NothingToLog final : IMVPLogger, ILogger {
  void Log(LogLevel, const std::string& message, const Exception&) override { ADD_FAILURE() << message; }
};

struct Silence final : IMVPLogger, ILogger {
  void Log(LogLevel, const std::string&, const Exception&) override {}
};

}  // namespace varnholt
