#pragma once
#include <functional>

#include "engine/math/Vec2.h"

namespace varnholt {

class Node;

// What a tween changes, from 0 to 1. It starts from what it finds when its turn comes.
struct Animation {
  std::function<void()> begin;
  std::function<void(float progress)> apply;
};

Animation MoveTo(Node& node, Vec2 position);
Animation ScaleTo(Node& node, Vec2 scale);
Animation ResizeTo(Node& node, Vec2 size);
Animation TurnTo(Node& node, float degrees);
Animation FadeTo(Node& node, float alpha);
Animation Count(float from, float to, std::function<void(float)> set);

// Swells and settles around the scale it found. `elasticity` 0..1: how far it swings back.
Animation PunchScale(Node& node, Vec2 strength, int vibrato = 5, float elasticity = 1);
// Trembles in every direction, less and less, and ends where it began.
Animation Shake(Node& node, Vec2 strength, int vibrato = 10);

}  // namespace varnholt
