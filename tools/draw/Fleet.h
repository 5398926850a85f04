#pragma once
#include "tools/draw/Picture.h"

namespace varnholt::draw {

// All ships that a player can own, both facings side by side: one kind of dock each column, the later ones
// further down.
Picture Fleet();

}  // namespace varnholt::draw
