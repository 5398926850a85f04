#pragma once
#include "packages/palomir/PalomirConfig.h"

namespace varnholt {

// The server that keeps the players' islands.
struct VessikConfig : PalomirConfig {};

}  // namespace varnholt
