#include "engine/input/EventSystem.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

#include "base/reactive/Callback.h"
#include "engine/input/Touchable.h"
#include "engine/scene/Mask.h"
#include "engine/scene/Stage.h"

namespace varnholt {
namespace {

constexpr float kDragStart = 10;   // units that a finger may tremble
constexpr float kWheelStep = 160;  // units that a list moves

float Length(Vec2 v) { return std::hypot(v.x, v.y); }

struct Found {
  Touchable* inside = nullptr;
  Touchable* near = nullptr;  // the finger is beside it, within its reach
  float distance = 0;         // units
};

// Looks for what lies under a point of the screen, front to back: children over their parent, the last child
// over the first.
struct Search {
  Vec2 at;
  float pixelsPerUnit;
  Found found;

  void In(const Node& node, const Affine& canvasToScreen) {
    if (!node.VisibleInTree() || found.inside) return;
    const Affine toScreen = canvasToScreen * node.ToCanvas();
    // How long one of the node's own units is on the screen.
    const Vec2 unit = Vec2{Length(toScreen.right), Length(toScreen.up)} * (1 / pixelsPerUnit);
    if (unit.x < 1e-4f || unit.y < 1e-4f) return;  // just now popping up
    const Vec2 own = toScreen.Inverse()(at);
    const Rect area = node.Area();
    const bool inside = area.Contains(own);
    if (!inside && node.Get<Mask>()) return;
    for (auto child = node.Children().rbegin(); child != node.Children().rend(); ++child)
      In(**child, canvasToScreen);
    if (found.inside) return;
    auto* touchable = node.Get<Touchable>();
    if (!touchable || !touchable->TakesTouches()) return;
    if (inside) {
      found.inside = touchable;
    } else if (touchable->ReachesOut()) {
      Near(*touchable, area, own, unit);
    }
  }

  void Near(Touchable& touchable, const Rect& area, Vec2 own, Vec2 unit) {
    const Vec2 away = own - area.Center();
    const Vec2 size = area.size * unit;
    const Vec2 offset{std::abs(away.x) * unit.x, std::abs(away.y) * unit.y};
    if (offset.x > std::max(size.x, Touchable::kFinger) / 2 ||
        offset.y > std::max(size.y, Touchable::kFinger) / 2)
      return;
    const float distance =
        Length({std::max(0.f, offset.x - size.x / 2), std::max(0.f, offset.y - size.y / 2)});
    if (found.near && found.distance <= distance) return;
    found.near = &touchable;
    found.distance = distance;
  }
};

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

Touchable* EventSystem::At(Vec2 pixels) const {
  const auto& canvases = _stage.Canvases();
  for (auto canvas = canvases.rbegin(); canvas != canvases.rend(); ++canvas) {
    Search search{pixels, _stage.PixelsPerUnit(), {}};
    search.In((*canvas)->Root(), (*canvas)->ToScreen());
    const Found& found = search.found;
    // A small button is meant, not the large panel behind it.
    if (found.near && (!found.inside || !found.inside->ReachesOut())) return found.near;
    if (found.inside) return found.inside;
  }
  return nullptr;
}

Vec2 EventSystem::PointOn(const Node& node) const {
  if (!node.VisibleInTree()) throw std::runtime_error(node.Path() + " is hidden");
  const Vec2 point = node.OnCanvas()->ToScreen()(node.ToCanvas()(node.Area().Center()));
  const Touchable* hit = At(point);
  if (!hit) throw std::runtime_error(node.Path() + " takes no touches where it is");
  for (const Node* up = &hit->Owner(); up; up = up->Parent())
    if (up == &node) return point;
  for (const Node* up = &node; up; up = up->Parent())
    if (up == &hit->Owner()) return point;
  throw std::runtime_error(node.Path() + " lies under " + hit->Owner().Path());
}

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
  if (f.pressed && Alive(f.pressed) && At(at) != f.pressed) {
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
    if (touch.finger == finger && !touch.lifted) touch.at = at, touch.lifted = true;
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
