#pragma once
#include <functional>
#include <vector>

#include "engine/math/Vec2.h"

namespace varnholt {

class Node;

// What a tween changes, from 0 to 1. It starts from what it finds when its turn comes. A node that has gone
// is left in peace; what else the tween does goes on.
struct Animation {
  std::function<void()> begin;
  std::function<void(float progress)> apply;
};

Animation MoveTo(Node& node, Vec2 position);
Animation ScaleTo(Node& node, Vec2 scale);
Animation TurnTo(Node& node, float degrees);
Animation FadeTo(Node& node, float alpha);
Animation Count(float from, float to, std::function<void(float)> set);

// Along straight lines through the points, each stretch as fast as the others. `reached` hears each point's
// index as the node sets off from it, forwards or backwards, and the last one's as it arrives.
Animation MoveAlong(Node& node, std::vector<Vec2> points, std::function<void(int)> reached = {});

// Swells and settles around the scale it found. `elasticity` 0..1: how far it swings back.
Animation PunchScale(Node& node, Vec2 strength, int vibrato = 5, float elasticity = 1);

struct Trembling {
  int vibrato = 10;       // swings
  float randomness = 90;  // degrees by which each swing may leave the way of the last one
  bool fadesOut = true;   // less and less
};
// Trembles around where it was and ends there; the same each time.
Animation Shake(Node& node, Vec2 strength, Trembling how = {});
Animation ShakeRotation(Node& node, float degrees, Trembling how = {});

}  // namespace varnholt
