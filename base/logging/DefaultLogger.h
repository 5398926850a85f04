#pragma once
#include "base/logging/ILogger.h"

namespace varnholt {

// Errors of the packages go to the console.
class DefaultLogger final : public ILogger {
 public:
  void Log(LogLevel level, const std::string& message, const Exception& error) override;
};

}  // namespace varnholt
