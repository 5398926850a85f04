#pragma once
#include <string>

#include "base/errors/Exception.h"

namespace varnholt {

// Where errors of a released game go, once the player has agreed to it.
class ICrashReporter {
 public:
  virtual ~ICrashReporter() = default;
  virtual void Log(const std::string& line) = 0;
  virtual void RecordException(const Exception& error) = 0;
};

}  // namespace varnholt
