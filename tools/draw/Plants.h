#pragma once
#include "tools/draw/Sheet.h"

namespace varnholt::draw {

// What grows besides palms and round trees. All stand on 0,0.

void Pine(Sheet& s, double height, const Hue& color = "#2F9A6B");
void FanPalm(Sheet& s, double height, double lean);  // round fans instead of feathers
void Canopy(Sheet& s, double height);                // a giant of the woods, wider than high
void Fern(Sheet& s, double size, const Hue& color = "#3FA94A");
void Reeds(Sheet& s, double size);
void Cactus(Sheet& s, double size);
void Mushrooms(Sheet& s, double size);
void Log(Sheet& s);
void Stump(Sheet& s);
void Boulders(Sheet& s, const Hue& stone, unsigned seed);
void FlowerBed(Sheet& s, const Hue& color, const Hue& other, unsigned seed);

}  // namespace varnholt::draw
