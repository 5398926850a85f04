#include "engine/input/HitTest.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

#include "engine/input/Touchable.h"
#include "engine/scene/Mask.h"
#include "engine/scene/Stage.h"

namespace varnholt {
namespace {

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

// The rectangle around a node, in pixels.
Rect OnScreen(const Node& node) {
  const Affine toScreen = node.OnCanvas()->ToScreen() * node.ToCanvas();
  const Rect area = node.Area();
  Vec2 low = toScreen(area.min), high = low;
  for (const Vec2 corner : {Vec2{1, 0}, Vec2{0, 1}, Vec2{1, 1}}) {
    const Vec2 at = toScreen(area.At(corner));
    low = {std::min(low.x, at.x), std::min(low.y, at.y)};
    high = {std::max(high.x, at.x), std::max(high.y, at.y)};
  }
  return {low, high - low};
}

bool IsIn(const Node& node, const Node& around) {
  for (const Node* up = &node; up; up = up->Parent())
    if (up == &around) return true;
  return false;
}

}  // namespace

Touchable* TouchedAt(const Stage& stage, Vec2 pixels) {
  const auto& canvases = stage.Canvases();
  for (auto canvas = canvases.rbegin(); canvas != canvases.rend(); ++canvas) {
    Search search{pixels, stage.PixelsPerUnit(), {}};
    search.In((*canvas)->Root(), (*canvas)->ToScreen());
    const Found& found = search.found;
    // A small button is meant, not the large panel behind it.
    if (found.near && (!found.inside || !found.inside->ReachesOut())) return found.near;
    if (found.inside) return found.inside;
  }
  return nullptr;
}

Vec2 PointOn(const Stage& stage, const Node& node) {
  if (!node.VisibleInTree()) throw std::runtime_error(node.Path() + " is hidden");
  Rect seen = OnScreen(node).Intersection({{}, stage.Pixels()});
  const Node* cut = nullptr;  // what cuts it off
  for (const Node* up = node.Parent(); up; up = up->Parent()) {
    if (!up->Get<Mask>()) continue;
    seen = seen.Intersection(OnScreen(*up));
    if (!cut) cut = up;
  }
  const bool hasArea = node.Area().size.x > 0 && node.Area().size.y > 0;  // unlike a frame around others
  const Vec2 point = hasArea ? seen.Center() : OnScreen(node).min;
  if (hasArea && (seen.size.x < 1 || seen.size.y < 1))
    throw std::runtime_error(node.Path() + " is out of sight" + (cut ? " in " + cut->Path() : ""));
  const Touchable* hit = TouchedAt(stage, point);
  if (hit) {
    // Its own control, one within it, or the button that it is a part of.
    const Node& touched = hit->Owner();
    if (&touched == &node || (IsIn(touched, node) && !node.Get<Touchable>())) return point;
    if (!IsIn(node, touched)) throw std::runtime_error(node.Path() + " lies under " + touched.Path());
    if (hit->ReachesOut()) return point;
  }
  throw std::runtime_error(node.Path() + " takes no touches");
}

}  // namespace varnholt
