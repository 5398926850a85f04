#pragma once
#include "base/logging/LogCalls.h"

namespace varnholt {

// The log of what is said with the game's servers.
class IPalomirLogger : public LogCalls {};

}  // namespace varnholt
