#pragma once
#include "tools/draw/Sheet.h"

namespace varnholt::draw {

// Bits that the game throws about, grows and fades. All lie around 0,0.

void Puff(Sheet& s, double r);              // of smoke
void Foam(Sheet& s, double r);              // a ring on the water that widens and goes
void Splash(Sheet& s);                      // drops thrown up by a bow
void Leaf(Sheet& s);                        // blown over the island
void Confetti(Sheet& s, const Hue& color);  // when something was won
void Rays(Sheet& s, double r);              // turn slowly behind a prize

}  // namespace varnholt::draw
