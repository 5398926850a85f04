#pragma once
#include "tools/draw/Sheet.h"

namespace varnholt::draw {

// Ground, plants, clouds and water, in picture coordinates.

Points Smooth(const Points& corners, int steps = 8);  // a soft closed curve through the corners
// Scallops along a dense closed curve: the lip of the grass, foam.
Points Wobble(const Points& curve, double height, double often, unsigned seed = 1, bool downOnly = false);
Points Clockwise(Points curve);

// Raised ground with grass on it; `foot` is the curve around its base. Returns the curve around its top.
Points Cliff(Sheet& s, Points foot, double height, const Hue& rock, const Hue& grass, double lip,
             unsigned seed, bool facets = true);
void Tuft(Sheet& s, double x, double y, double size, const Hue& color);
void Palm(Sheet& s, double x, double y, double height, double lean, unsigned seed,
          const Hue& color = "#4DB04A");
void Bush(Sheet& s, double x, double y, double size, const Hue& color = "#3FA34D", const Hue& berries = "");
void Tree(Sheet& s, double height, const Hue& color, const Hue& fruit = "");
void Rock(Sheet& s, double x, double y, double size, bool inWater);
// Heaps of balls: place and radius of each.
extern const std::vector<Solid> kHighCloud, kLongCloud, kSmallCloud;
void Cloud(Sheet& s, double x, double y, double size, unsigned seed, std::vector<Solid> balls = kHighCloud);
void Gull(Sheet& s, double x, double y, double size);
void Flowers(Sheet& s, double x, double y, const Hue& color, unsigned seed, int count = 5,
             double spread = 20);
void Glint(Sheet& s, double x, double y, double width, double opacity);  // a flat lens of light on water

}  // namespace varnholt::draw
