#pragma once
#include "tools/draw/Land.h"

namespace varnholt::draw {

// The islands of Varnholt, from the far ones to the near ones.
const std::vector<Land>& AllLands();

}  // namespace varnholt::draw
