#pragma once
#include <string>

namespace varnholt::draw {

// Colours are texts like #F0654A, with two more digits where they are not opaque.
using Hue = std::string;

Hue Mix(const Hue& a, const Hue& b, double k);
// 0: the colour itself; towards 1 warm light; towards -1 cool, still rich shadow. Never grey, never black.
Hue Shade(const Hue& color, double k);

struct Solid {
  double x, y, z;
};
// The colour of a face that looks that way, in the one light of the game at the top left.
Hue Tone(const Hue& color, Solid normal);
// How light a colour is, 0..1.
double Lightness(const Hue& color);

}  // namespace varnholt::draw
