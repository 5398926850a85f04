#pragma once
#include <vector>

#include "tools/sound/Wave.h"

namespace varnholt::sound {

// The island's tune over a calm sea. It begins and ends in the silence between two waves, and so it can be
// played again and again. Made for two ears.
std::vector<Wave> Music();

}  // namespace varnholt::sound
