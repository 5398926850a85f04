#pragma once
#include "tools/draw/Pose.h"

namespace varnholt::draw {

void Shipyard(const Pose& p);      // a hall with a slipway
void ShipyardSite(const Pose& p);  // the same hall, as its carpenters left it
void ShipOnStocks(const Pose& p);  // keel and ribs on a slipway along x
void Crane(const Pose& p);
void Hut(const Pose& p, const Hue& roof = "#F0654A");
void Pier(const Pose& p, double length, double width, double height,
          unsigned seed);  // from the origin along y
void Umbrella(const Pose& p);
void Stairs(const Pose& p);
void House(const Pose& p, const Hue& roof, const Hue& wall);  // two floors, with a balcony
void Yard(const Pose& p, double width, double depth);         // levelled ground for something to be built
void Stakes(const Pose& p, double width, double depth);       // measure it out
void Fence(const Pose& p, int fields);
void Field(const Pose& p, double width, double depth, int rows);

}  // namespace varnholt::draw
