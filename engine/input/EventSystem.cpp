#include "engine/input/EventSystem.h"

#include <algorithm>
#include <cmath>

#include "base/reactive/Callback.h"
#include "engine/input/HitTest.h"
#include "engine/input/Touchable.h"
#include "engine/scene/Stage.h"

namespace varnholt {
namespace {

constexpr float kDragStart = 10;   // units that a finger may tremble
constexpr float kWheelStep = 160;  // units that a list moves

float Length(Vec2 v) { return std::hypot(v.x, v.y); }

template <class F>
void Guarded(F f) {
  Callback callback;
  try {
    f();
  } catch (...) {
    Callback::Failed();
  }
}

}  // namespace

Touchable* EventSystem::At(Vec2 pixels) const { return TouchedAt(_stage, pixels); }
Vec2 EventSystem::PointOn(const Node& node) const { return varnholt::PointOn(_stage, node); }

// What was pressed may have left the stage since.
bool EventSystem::Alive(const Touchable* touchable) const {
  if (!touchable) return false;
  const auto search = [touchable](auto& self, const Node& node) -> bool {
    for (auto& component : node.Components())
      if (component.get() == touchable) return node.VisibleInTree();
    return std::any_of(node.Children().begin(), node.Children().end(),
                       [&](auto& n) { return self(self, *n); });
  };
  return std::any_of(_stage.Canvases().begin(), _stage.Canvases().end(),
                     [&](Canvas* canvas) { return search(search, canvas->Root()); });
}

void EventSystem::Down(std::int64_t finger, Vec2 at) {
  if (const auto lost = _fingers.find(finger); lost != _fingers.end()) Up(finger, lost->second.last);
  _now.touches.push_back({finger, at});
  if (_fingers.empty()) _now.pointer = at;
  Finger& f = _fingers[finger];
  f.start = f.last = at;
  f.pressed = At(at);
  if (f.pressed) Guarded([&] { f.pressed->OnPointerDown(); });
}

void EventSystem::Move(std::int64_t finger, Vec2 at, double seconds) {
  const auto found = _fingers.find(finger);
  if (_fingers.empty()) _now.pointer = at;
  if (found == _fingers.end()) return;
  for (Touch& touch : _now.touches) {
    if (touch.finger != finger || touch.lifted) continue;
    touch.at = at;
    if (&touch == &_now.touches.front()) _now.pointer = at;
  }
  Finger& f = found->second;
  const float scale = 1 / _stage.PixelsPerUnit();
  const Vec2 moved = (at - f.last) * scale;
  f.last = at;
  f.moved = f.moved + moved;
  if (seconds > 0) f.speed = f.moved * static_cast<float>(1 / seconds);
  if (!f.dragging && Length(at - f.start) * scale > kDragStart) StartDrag(f);
  if (f.dragged && Alive(f.dragged)) Guarded([&] { f.dragged->OnDrag(moved); });
  if (f.pressed && Alive(f.pressed) && !Reaches(_stage, *f.pressed, at)) {
    f.left = std::exchange(f.pressed, nullptr);
    Guarded([&] { f.left->OnPointerExit(); });
  }
}

// The finger means a list or the sea, not the button that it happened to come down on.
void EventSystem::StartDrag(Finger& f) {
  f.dragging = true;
  const Touchable* from = f.pressed ? f.pressed : f.left;
  if (!Alive(from)) return;
  for (Node* node = &from->Owner(); node && !f.dragged; node = node->Parent())
    if (auto* touchable = node->Get<Touchable>(); touchable && touchable->TakesDrags()) f.dragged = touchable;
  if (!f.dragged) return;
  Touchable* pressed = std::exchange(f.pressed, nullptr);
  if (pressed && pressed != f.dragged) Guarded([&] { pressed->OnPointerExit(); });
}

void EventSystem::Up(std::int64_t finger, Vec2 at) {
  const auto found = _fingers.find(finger);
  if (found == _fingers.end()) return;
  const Finger f = found->second;
  _fingers.erase(found);
  for (Touch& touch : _now.touches)
    if (touch.finger == finger && !touch.lifted) {
      touch.at = at;
      touch.lifted = true;
      if (&touch == &_now.touches.front()) _now.pointer = at;
    }
  if (f.dragged) {
    if (Alive(f.dragged)) Guarded([&] { f.dragged->OnEndDrag(f.speed); });
    return;
  }
  if (Alive(f.left)) Guarded([&] { f.left->OnPointerUp(); });
  if (!Alive(f.pressed)) return;
  Guarded([&] { f.pressed->OnPointerUp(); });
  if (!f.dragging && Alive(f.pressed) && At(at) == f.pressed) Guarded([&] { f.pressed->OnPointerClick(); });
  if (Alive(f.pressed)) Guarded([&] { f.pressed->OnPointerExit(); });
}

void EventSystem::Wheel(float steps) {
  const Touchable* under = At(_now.pointer);
  for (Node* node = under ? &under->Owner() : nullptr; node; node = node->Parent()) {
    auto* touchable = node->Get<Touchable>();
    if (!touchable || !touchable->TakesDrags()) continue;
    Guarded([&] { touchable->OnDrag({0, -steps * kWheelStep}); });
    return;
  }
  _now.wheel += steps;
}

void EventSystem::CancelAll() {
  for (auto& [id, finger] : std::exchange(_fingers, {})) {
    if (Alive(finger.pressed)) Guarded([&] { finger.pressed->OnPointerExit(); });
    if (Alive(finger.dragged)) Guarded([&] { finger.dragged->OnEndDrag({}); });
  }
  _now.touches.clear();
}

void EventSystem::EndFrame() {
  std::erase_if(_now.touches, [](const Touch& touch) { return touch.lifted; });
  _now.wheel = 0;
  for (auto& [id, finger] : _fingers) {
    // A finger that rested before it was lifted throws nothing.
    finger.still = finger.moved == Vec2{} ? finger.still + 1 : 0;
    if (finger.still > 2) finger.speed = {};
    finger.moved = {};
  }
}

}  // namespace varnholt
