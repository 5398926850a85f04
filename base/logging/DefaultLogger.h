#pragma once
#include "base/container/All.h"
#include "base/container/Serves.h"
#include "base/logging/ILogProvider.h"
#include "base/logging/ILogger.h"

namespace varnholt {

// Errors of the packages go to the console and to the log providers.
class DefaultLogger final : public ILogger {
 public:
  using Interfaces = Serves<ILogger>;
  explicit DefaultLogger(All<ILogProvider> providers) : _providers(std::move(providers)) {}
  void Log(LogLevel level, const std::string& message, const Exception& error) override;

 private:
  void WriteError(const std::string& message, const Exception& error);
  template <class F>
  void Tell(F tell);

  All<ILogProvider> _providers;
};

}  // namespace varnholt
