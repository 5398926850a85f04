#pragma once
#include "tools/draw/Sheet.h"

namespace varnholt::draw {

// The game's sign: the galleon sails out of a brass ring, over a ribbon for the game's name. It greets
// players while the game loads.
void Crest(Sheet& s);

}  // namespace varnholt::draw
