#pragma once
#include "base/logging/LogCalls.h"

namespace varnholt {

// The log of the game's own code.
class IMVPLogger : public LogCalls {};

}  // namespace varnholt
