/*
 * Builds animations out of two functions: the first notes how things are at the beginning, the
 * second sets the state for a progress that runs from 0 to 1. Those that change a node share a
 * Found between the two, which keeps the start value and tells whether the node still lives; once
 * it is gone, the steps do nothing. The first function has to run before the second, or the steps
 * start from an empty value.
 */
#include "engine/tween/Animation.h"

#include <algorithm>
#include <cmath>
#include <memory>
#include <numbers>

#include "engine/scene/Node.h"

namespace varnholt {
namespace {

constexpr float kPi = std::numbers::pi_v<float>;

// A node and what it was like at the beginning.
template <class T>
class Found {
 public:
  explicit Found(Node& node) : _node(node), _gone(new Gone()) { node.Life().Add(*_gone); }
  // A copy would dispose of the same ending twice, so the functions share one Found by pointer.
  Found(const Found&) = delete;
  ~Found() { _gone->Dispose(); }
  Node* Living() const { return _gone->Ended() ? nullptr : &_node; }
  T value{};

 private:
  struct Gone final : Ending {};
  Node& _node;
  Ref<Gone> _gone;
};

// `at(from, progress)` tells the value: `from` is what the node had when the animation began.
template <class T, class F>
Animation Change(Node& node, T (Node::*get)() const, void (Node::*set)(T), F at) {
  auto found = std::make_shared<Found<T>>(node);
  return {[=] {
            if (const Node* living = found->Living()) found->value = (living->*get)();
          },
          [=](float progress) {
            // Reckoned from the start value each time, not from the node's present one, so steps
            // don't add up and may skip or go back.
            if (Node* living = found->Living()) (living->*set)(at(found->value, progress));
          }};
}

template <class T>
auto Towards(T to) {
  return [to](T from, float progress) { return from + (to - from) * progress; };
}

// The direction and strength of one swing. It looks random, but is the same each time.
Vec2 Swing(int index, const Trembling& how) {
  // fmod keeps the sign, so `lot` lies between -1 and 1.
  const float lot = std::fmod(std::sin(static_cast<float>(index) * 12.9898f) * 43758.547f, 1.f);
  // Half a turn for each index makes the swings change sides; the lot turns them by up to
  // `randomness` degrees either way.
  const float angle = (static_cast<float>(index) * 180 + lot * how.randomness) * kPi / 180;
  // With a vibrato of 10 the first swing has full strength, the sixth half of it.
  const float left = 1 - static_cast<float>(index - 1) / static_cast<float>(how.vibrato);
  return Vec2{std::cos(angle), std::sin(angle)} * (how.fadesOut ? left : 1);
}

Vec2 Tremble(float progress, const Trembling& how) {
  const float swings = std::clamp(progress, 0.f, 1.f) * static_cast<float>(how.vibrato);
  const int index = static_cast<int>(swings);
  // Rest at both ends lets the trembling begin and finish at the start value. With a vibrato of
  // 10, progress 0.25 is 2.5 swings, halfway between the second and the third. A vibrato of 0
  // never reaches the division in Swing.
  const auto end = [&how](int i) { return i <= 0 || i >= how.vibrato ? Vec2{} : Swing(i, how); };
  return end(index) + (end(index + 1) - end(index)) * (swings - static_cast<float>(index));
}

}  // namespace

Animation MoveTo(Node& node, Vec2 position) {
  return Change(node, &Node::Position, &Node::SetPosition, Towards(position));
}
Animation ScaleTo(Node& node, Vec2 scale) {
  return Change(node, &Node::Scale, &Node::SetScale, Towards(scale));
}
Animation TurnTo(Node& node, float degrees) {
  return Change(node, &Node::Rotation, &Node::SetRotation, Towards(degrees));
}
Animation FadeTo(Node& node, float alpha) {
  return Change(node, &Node::Alpha, &Node::SetAlpha, Towards(alpha));
}

Animation Count(float from, float to, std::function<void(float)> set) {
  // No node is watched here, so what `set` touches must live as long as the animation is played.
  return {[] {}, [=, set = std::move(set)](float k) { set(from + (to - from) * k); }};
}

Animation MoveAlong(Node& node, std::vector<Vec2> points, std::function<void(int)> reached) {
  if (points.empty()) return {[] {}, [](float) {}};
  std::vector<float> ways{0};  // from the first point
  for (std::size_t i = 1; i < points.size(); ++i) {
    const Vec2 stretch = points[i] - points[i - 1];
    ways.push_back(ways.back() + std::hypot(stretch.x, stretch.y));
  }
  const auto found = std::make_shared<Found<int>>(node);  // the point it set off from last
  return {
      [=] { found->value = -1; },
      [=, points = std::move(points), ways = std::move(ways), reached = std::move(reached)](float progress) {
        const int last = static_cast<int>(points.size()) - 1;
        const float way = std::clamp(progress, 0.f, 1.f) * ways.back();
        // Finds the last point at or before `way`: with ways of 0, 5 and 11, progress 0.5 gives
        // 5.5 and index 1. Of points in the same place it takes the last, so the stretch divided
        // by below is never 0.
        int index = static_cast<int>(std::upper_bound(ways.begin(), ways.end(), way) - ways.begin()) - 1;
        if (progress >= 1) index = last;
        Node* living = found->Living();
        if (!living) return;
        Vec2 at = points[index];
        if (index < last)
          at = at + (points[index + 1] - at) * ((way - ways[index]) / (ways[index + 1] - ways[index]));
        living->SetPosition(at);
        // Goes point by point, so a long step from 0 to 3 still reports 1, 2 and 3, and a step
        // back reports in reverse. The node is asked for again each time, as `reached` may have
        // ended it.
        while (found->value != index && found->Living()) {
          found->value += found->value < index ? 1 : -1;
          if (reached) reached(found->value);
        }
      }};
}

Animation PunchScale(Node& node, Vec2 strength, int vibrato, float elasticity) {
  return Change(node, &Node::Scale, &Node::SetScale, [=](Vec2 from, float progress) {
    // Half a wave for each vibrato, fading to nothing at progress 1. With a vibrato of 2 it stands
    // at 0.75 after a quarter of the time; an elasticity of 0 cuts off the swings below the start.
    float swing = std::sin(progress * kPi * static_cast<float>(vibrato)) * (1 - progress);
    if (swing < 0) swing *= elasticity;
    return from + strength * swing;
  });
}

Animation Shake(Node& node, Vec2 strength, Trembling how) {
  return Change(node, &Node::Position, &Node::SetPosition,
                [=](Vec2 from, float progress) { return from + strength * Tremble(progress, how); });
}
Animation ShakeRotation(Node& node, float degrees, Trembling how) {
  // Only the sideways part counts: without randomness it is a full swing to one side and then the
  // other.
  return Change(node, &Node::Rotation, &Node::SetRotation,
                [=](float from, float progress) { return from + degrees * Tremble(progress, how).x; });
}

}  // namespace varnholt
