/*
 * Exceptions that put all they know into the text of what(), since they keep no fields of their
 * own. One names the type of the result that was missing, the other joins a server's report.
 */
#pragma once
#include <stdexcept>
#include <string>
#include <vector>

#include "base/container/Type.h"

namespace varnholt {

template <class TResultDto>
class ServerCallWithoutResultException : public std::runtime_error {
 public:
  ServerCallWithoutResultException()
      : std::runtime_error("Received null result, although Server Call result of type " +
                           typeOf<TResultDto>.Name() + " expected.") {}
};

// For executors whose server tells what went wrong inside it.
class ServerCallExecutionException : public std::runtime_error {
 public:
  // Order: error, message, logs, stack trace. Without logs an empty line remains between message
  // and stack trace.
  ServerCallExecutionException(const std::string& error, const std::string& message,
                               const std::string& stackTrace, const std::vector<std::string>& errorLogs)
      : std::runtime_error(error + "\n" + message + "\n" + Lines(errorLogs) + "\n" + stackTrace) {}

 private:
  static std::string Lines(const std::vector<std::string>& lines) {
    std::string text;
    // The break goes before each line but the first, so "a" and "b" give "a\nb" with none at the
    // end.
    for (const std::string& line : lines) text += (text.empty() ? "" : "\n") + line;
    return text;
  }
};

}  // namespace varnholt
