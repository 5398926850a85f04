#pragma once
#include "tools/draw/Sheet.h"

namespace varnholt::draw {

// People and animals. All stand, or swim, at 0,0.

void Islander(Sheet& s, const Hue& shirt, const Hue& trousers, const Hue& hair, const Hue& hat = "");
void Sheep(Sheet& s);
void Hen(Sheet& s);
void Crab(Sheet& s);
void Turtle(Sheet& s);
void Whale(Sheet& s);
void Dolphin(Sheet& s);

}  // namespace varnholt::draw
