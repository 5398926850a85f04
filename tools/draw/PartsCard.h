#pragma once
#include "tools/draw/Sheet.h"

namespace varnholt::draw {

// What rises from a chest: a card of 560 × 700 around its middle. Its front has the sea for a ship, and paper
// below for what the player has of her.
void PartsCard(Sheet& s);
void PartsCardBack(Sheet& s);

}  // namespace varnholt::draw
