#pragma once
#include "tools/draw/Sheet.h"

namespace varnholt::draw {

// The sea of the whole map. It is soft all over: few pixels will do.
void Sea(Sheet& s, double left, double top, double width, double height);
void SeaLight(Sheet& s, double width, double height,
              unsigned seed);  // a web of it on the sea bed, around 0,0
// Far land, pale in the air between.
void Islet(Sheet& s);
void Wake(Sheet& s);  // foam behind a ship that sails away from 0,0 to the upper right

// A swell that rolls over the whole screen: crests of foam, from 0,0 to the right, over water that goes down.
void Swell(Sheet& s, double width, double height, const Hue& color, unsigned seed, int glints);

}  // namespace varnholt::draw
