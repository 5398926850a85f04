#pragma once
#include "tools/draw/Sheet.h"

namespace varnholt::draw {

// The two large pictures behind everything, in the coordinates of the island's map.
void Sea(Sheet& s, double left, double top, double width, double height);
void IslandGround(Sheet& s);  // beach, meadow and hill; what stands on them comes as pictures of its own
// Far land, pale in the air between.
void Islet(Sheet& s);
void Wake(Sheet& s);  // foam behind a ship that sails away from 0,0 to the upper right

}  // namespace varnholt::draw
