#pragma once
#include "base/logging/LogCalls.h"

namespace varnholt {

// The log of the packages, which know no game.
class ILogger : public LogCalls {};

}  // namespace varnholt
