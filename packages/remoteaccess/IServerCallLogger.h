#pragma once
#include "base/logging/LogCalls.h"
#include "packages/remoteaccess/ExpectedFailure.h"
#include "packages/remoteaccess/IServerCallRequest.h"

namespace varnholt {

// The log of all server calls. Whoever binds it decides what is kept of it.
class IServerCallLogger {
 public:
  virtual ~IServerCallLogger() = default;
  // The request that a line belongs to, or null.
  virtual void Log(LogLevel level, const IServerCallRequest* request, const std::string& message,
                   const Exception& error) = 0;

  template <class... V>
  void Trace(const IServerCallRequest& request, std::string_view message, const V&... values) {
    Log(LogLevel::Trace, &request, FormatMessage(message, {LogText(values)...}), {});
  }
  template <class... V>
  void Debug(std::string_view message, const V&... values) {
    Log(LogLevel::Debug, nullptr, FormatMessage(message, {LogText(values)...}), {});
  }
  template <class... V>
  void Warning(std::string_view message, const V&... values) {
    Log(LogLevel::Warning, nullptr, FormatMessage(message, {LogText(values)...}), {});
  }
  // Failures that are to be expected now and then are only warnings.
  template <class... V>
  void Error(const IServerCallRequest& request, const Exception& error, std::string_view message,
             const V&... values) {
    const bool isExpected = IsExpectedFailure(error);
    Log(isExpected ? LogLevel::Warning : LogLevel::Error, &request,
        FormatMessage(message, {LogText(values)...}), isExpected ? Exception() : error);
  }
};

}  // namespace varnholt
