#pragma once
#include "base/container/Serves.h"
#include "base/logging/IMVPLogger.h"
#include "packages/palomir/IPalomirLogger.h"
#include "packages/remoteaccess/ExpectedFailure.h"

namespace varnholt {

// Of all that is said with the game's servers, the game's log keeps what somebody has to mend.
class PalomirLogger final : public IPalomirLogger {
 public:
  using Interfaces = Serves<IPalomirLogger>;
  explicit PalomirLogger(IMVPLogger& log) : _log(log) {}
  void Log(LogLevel level, const std::string& message, const Exception& error) override {
    if (level == LogLevel::Error && !IsExpectedFailure(error)) _log.Log(level, "[Palomir] " + message, error);
  }

 private:
  IMVPLogger& _log;
};

}  // namespace varnholt
