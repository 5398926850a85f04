#pragma once
#include "base/logging/LogCalls.h"

namespace varnholt {

// The log of the game's own code. Packages, which know no game, have ILogger.
class IMVPLogger : public LogCalls {};

}  // namespace varnholt
