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

constexpr float kDragStart = 10;  // units that a finger may tremble

float Length(Vec2 v) { return std::hypot(v.x, v.y); }

struct Found {
  Touchable* inside = nullptr;
  Touchable* near = nullptr;  // the finger is beside it, within its reach
  float distance = 0;
};

// Front to back: children over their parent, the last child over the first.
void Search(const Node& node, Vec2 at, bool clipped, Found& found) {
  if (!node.VisibleInTree() || found.inside) return;
  const Vec2 own = node.ToCanvas().Inverse()(at);
  const Rect area = node.Area();
  const bool inside = area.Contains(own);
  clipped = clipped || (node.Get<Mask>() && !inside);
  if (clipped) return;
  for (auto child = node.Children().rbegin(); child != node.Children().rend(); ++child)
    Search(**child, at, clipped, found);
  if (found.inside) return;
  auto* touchable = node.Get<Touchable>();
  if (!touchable || !touchable->TakesTouches()) return;
  if (inside) {
    found.inside = touchable;
    return;
  }
  if (!touchable->ReachesOut()) return;
  const Vec2 reach{std::max(0.f, Touchable::kFinger - area.size.x) / 2,
                   std::max(0.f, Touchable::kFinger - area.size.y) / 2};
  if (!Rect{area.min - reach, area.size + reach * 2}.Contains(own)) return;
  const float distance = Length(own - area.Center());
  if (found.near && found.distance <= distance) return;
  found.near = touchable;
  found.distance = distance;
}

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
    Found found;
    Search((*canvas)->Root(), (*canvas)->ToScreen().Inverse()(pixels), false, found);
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
  Finger& f = _fingers[finger] = {at, at, {}, At(at), nullptr};
  if (f.pressed) Guarded([&] { f.pressed->OnPointerDown(); });
}

void EventSystem::Move(std::int64_t finger, Vec2 at, double seconds) {
  const auto found = _fingers.find(finger);
  if (found == _fingers.end()) return;
  Finger& f = found->second;
  const float scale = 1 / _stage.PixelsPerUnit();
  const Vec2 moved = (at - f.last) * scale;
  f.last = at;
  if (seconds > 0) f.speed = moved * static_cast<float>(1 / seconds);
  if (!f.dragged && Length(at - f.start) * scale > kDragStart && Alive(f.pressed)) {
    for (Node* node = &f.pressed->Owner(); node && !f.dragged; node = node->Parent())
      if (auto* touchable = node->Get<Touchable>(); touchable && touchable->TakesDrags())
        f.dragged = touchable;
    if (f.dragged && f.dragged != f.pressed) {  // it was no tap after all
      Touchable* pressed = std::exchange(f.pressed, f.dragged);
      Guarded([&] { pressed->OnPointerUp(); });
      Guarded([&] { pressed->OnPointerExit(); });
    }
  }
  if (f.dragged && Alive(f.dragged)) Guarded([&] { f.dragged->OnDrag(moved); });
}

void EventSystem::Up(std::int64_t finger, Vec2 at) {
  const auto found = _fingers.find(finger);
  if (found == _fingers.end()) return;
  const Finger f = found->second;
  _fingers.erase(found);
  ++_lifted;
  if (f.dragged) {
    if (Alive(f.dragged)) Guarded([&] { f.dragged->OnEndDrag(f.speed); });
    return;
  }
  if (!Alive(f.pressed)) return;
  Guarded([&] { f.pressed->OnPointerUp(); });
  if (At(at) == f.pressed) Guarded([&] { f.pressed->OnPointerClick(); });
  if (Alive(f.pressed)) Guarded([&] { f.pressed->OnPointerExit(); });
}

}  // namespace varnholt
