#pragma once
#include "tools/draw/Pose.h"

namespace varnholt::draw {

// What belongs to the beach and the water before it.

void Rowboat(const Pose& p, const Hue& color);  // pulled up on the sand
void Nets(const Pose& p);                       // fishing nets, hung up to dry
void Surfboards(const Pose& p);
void Towel(const Pose& p, const Hue& color);
void Castle(const Pose& p);  // of sand
void Buoy(const Pose& p);
void Wreck(const Pose& p);                  // a ship that found the reef
void Bridge(const Pose& p, double length);  // along x, over the water

}  // namespace varnholt::draw
