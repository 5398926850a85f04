#pragma once
#include "base/container/Serves.h"
#include "base/logging/IMVPLogger.h"
#include "packages/remoteaccess/IServerCallLogger.h"

namespace varnholt {

// Of all that is said about calls to servers, the game's log keeps the errors.
class ServerCallLogger final : public IServerCallLogger {
 public:
  using Interfaces = Serves<IServerCallLogger>;
  explicit ServerCallLogger(IMVPLogger& log) : _log(log) {}
  void Log(LogLevel level, const IServerCallRequest* request, const std::string& message,
           const Exception&) override {
    if (level == LogLevel::Error)
      _log.Log(level, "[ServerCall] " + message + "\n" + (request ? request->ToString() : ""), {});
  }

 private:
  IMVPLogger& _log;
};

}  // namespace varnholt
