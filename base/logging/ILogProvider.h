#pragma once
#include <string>

#include "base/errors/Exception.h"

namespace varnholt {

// Somebody else who keeps the packages' log lines. Whoever is bound as one gets them.
class ILogProvider {
 public:
  virtual ~ILogProvider() = default;
  virtual void Trace(const std::string& message) = 0;
  virtual void Error(const std::string& message, const Exception& error) = 0;
  virtual void Critical(const std::string& message, const Exception& error) = 0;
};

}  // namespace varnholt
