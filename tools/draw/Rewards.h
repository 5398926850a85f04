#pragma once
#include "tools/draw/Sheet.h"

namespace varnholt::draw {

// What is celebrated, large enough to fill half a screen.

// The lower right quarter of a wheel of light. Whole, it would be too large a picture to turn.
void GreatRays(Sheet& s, double r);
void ShipsWheel(Sheet& s, double r);
void SailingAlone(Sheet& s, double r);              // the skiff at sea, in a brass ring
void BlueprintSheet(Sheet& s, double w, double h);  // with room for a ship

}  // namespace varnholt::draw
