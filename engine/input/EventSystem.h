#pragma once
#include <cstdint>
#include <map>
#include <string>
#include <vector>

#include "engine/math/Vec2.h"

namespace varnholt {

class Node;
class Stage;
class Touchable;

// Takes fingers (and the mouse, which is one) to what they touch. Points are screen pixels, y up.
class EventSystem {
 public:
  explicit EventSystem(Stage& stage) : _stage(stage) {}

  void Down(std::int64_t finger, Vec2 at);
  void Move(std::int64_t finger, Vec2 at, double seconds);
  void Up(std::int64_t finger, Vec2 at);
  void EndFrame() { _lifted = 0; }

  // Fingers on the screen; one that was lifted in this frame still counts.
  std::int32_t TouchCount() const { return static_cast<std::int32_t>(_fingers.size()) + _lifted; }

  // The front component under a point that wants it; null when there is none.
  Touchable* At(Vec2 pixels) const;
  // Where to put a finger to touch that node. Throws, saying why, when it is hidden or something else lies
  // over it.
  Vec2 PointOn(const Node& node) const;

 private:
  struct Finger {
    Vec2 start, last, speed;
    Touchable* pressed = nullptr;
    Touchable* dragged = nullptr;
  };
  bool Alive(const Touchable* touchable) const;

  Stage& _stage;
  std::map<std::int64_t, Finger> _fingers;
  std::int32_t _lifted = 0;
};

}  // namespace varnholt
