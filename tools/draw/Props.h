#pragma once
#include "tools/draw/Pose.h"

namespace varnholt::draw {

// The small things by which one sees that people and animals live here.

void Sheep(Sheet& s);
void Hen(Sheet& s);
void Crab(Sheet& s);
void Turtle(Sheet& s);
void Whale(Sheet& s);
void Dolphin(Sheet& s);
void Wreck(const Pose& p);  // a ship that found the reef
// Somebody who lives here; the hat is left away without a colour.
void Islander(Sheet& s, const Hue& shirt, const Hue& trousers, const Hue& hair, const Hue& hat = "");
void Tent(const Pose& p, const Hue& color);
void Campfire(const Pose& p);
void Well(const Pose& p);
void Stall(const Pose& p, const Hue& color);    // a market stand with fruit
void Rowboat(const Pose& p, const Hue& color);  // pulled up on the beach
void Nets(const Pose& p);                       // fishing nets, hung up to dry
void Surfboards(const Pose& p);
void Towel(const Pose& p, const Hue& color);
void Castle(const Pose& p);  // of sand
void Lantern(const Pose& p);
void Signpost(const Pose& p);
void Bench(const Pose& p);
void Lumber(const Pose& p);
void Buoy(const Pose& p);
void Cannon(const Pose& p);
void Column(const Pose& p, double height, bool broken);  // of an old temple
void Bridge(const Pose& p, double length);               // along x, over the water

}  // namespace varnholt::draw
