#include "engine/tween/Animation.h"

#include <cmath>
#include <memory>
#include <numbers>

#include "engine/scene/Node.h"

namespace varnholt {
namespace {

constexpr float kPi = std::numbers::pi_v<float>;

template <class T>
Animation Change(Node& node, T (Node::*get)() const, void (Node::*set)(T), T to) {
  auto from = std::make_shared<T>();
  return {[=, &node] { *from = (node.*get)(); },
          [=, &node](float k) { (node.*set)(*from + (to - *from) * k); }};
}

}  // namespace

Animation MoveTo(Node& node, Vec2 position) {
  return Change(node, &Node::Position, &Node::SetPosition, position);
}
Animation ScaleTo(Node& node, Vec2 scale) { return Change(node, &Node::Scale, &Node::SetScale, scale); }
Animation ResizeTo(Node& node, Vec2 size) { return Change(node, &Node::Size, &Node::SetSize, size); }
Animation TurnTo(Node& node, float degrees) {
  return Change(node, &Node::Rotation, &Node::SetRotation, degrees);
}
Animation FadeTo(Node& node, float alpha) { return Change(node, &Node::Alpha, &Node::SetAlpha, alpha); }

Animation Count(float from, float to, std::function<void(float)> set) {
  return {[] {}, [=, set = std::move(set)](float k) { set(from + (to - from) * k); }};
}

Animation PunchScale(Node& node, Vec2 strength, int vibrato, float elasticity) {
  auto from = std::make_shared<Vec2>();
  return {[=, &node] { *from = node.Scale(); },
          [=, &node](float k) {
            float swing = std::sin(k * kPi * static_cast<float>(vibrato)) * (1 - k);
            if (swing < 0) swing *= elasticity;
            node.SetScale(*from + strength * swing);
          }};
}

Animation Shake(Node& node, Vec2 strength, int vibrato) {
  auto from = std::make_shared<Vec2>();
  return {[=, &node] { *from = node.Position(); },
          [=, &node](float k) {
            // Two unequal swings look like chance and are the same each time.
            const float turn = k * kPi * static_cast<float>(vibrato);
            node.SetPosition(*from + strength * Vec2{std::sin(turn * 2), std::sin(turn * 3.1f)} * (1 - k));
          }};
}

}  // namespace varnholt
