#pragma once
#include "base/logging/IMVPLogger.h"
#include "game/cheats/AbstractCheatContainer.h"

namespace varnholt {

// Errors to see whether they are reported. The game goes on after both.
class CrashReportCheatContainer final : public AbstractCheatContainer {
 public:
  CrashReportCheatContainer(IDisposer& life, CheatConsole& console, IMVPLogger& log)
      : AbstractCheatContainer(life, console) {
    Category("Crash Reports");
    Key("LogError",
        [&log] { log.Error(Exception::Make<std::runtime_error>("Cheat Error Exception"), "Cheat Error"); });
    Key("InfiniteLoop", [] { throw std::runtime_error("Test exception - Infinite Loop"); });
  }
};

}  // namespace varnholt
