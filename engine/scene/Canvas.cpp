#include "engine/scene/Canvas.h"

#include <algorithm>

#include "base/reactive/CallbackScope.h"

namespace varnholt {

Canvas::Canvas(std::string name, SortingLayer layer, std::int32_t order)
    : _root(std::move(name)), _layer(layer), _order(order) {
  _root._canvas = this;
  _root.UpdateVisibility();
}

Canvas::~Canvas() = default;

void Canvas::SetToScreen(const Affine& toScreen) {
  if (_toScreen == toScreen) return;
  _toScreen = toScreen;
  ++_version;
}

template <class F>
void Canvas::ForAll(F f) {
  // By index: updates add components and let nodes go.
  for (std::size_t i = 0; i < _ticking.size(); ++i) {
    Component* component = _ticking[i];
    if (!component || !component->Owner().VisibleInTree()) continue;
    const CallbackScope scope;
    try {
      f(*component);
    } catch (...) {
      CallbackScope::Failed();
    }
  }
}

void Canvas::Update(float seconds) {
  ForAll([seconds](Component& c) { c.Update(seconds); });
}
void Canvas::LateUpdate(float seconds) {
  ForAll([seconds](Component& c) { c.LateUpdate(seconds); });
}

void Canvas::Forget(Node& node) {
  for (Component*& component : _ticking)
    if (component && &component->Owner() == &node) component = nullptr;
}

void Canvas::EndFrame() {
  if (!_dead.empty()) {
    const auto forget = [this](auto& self, Node& node) -> void {
      Forget(node);
      for (auto& child : node._children) self(self, *child);
    };
    // A dead node below another dead one goes with it.
    const auto belowDead = [](Node* node) {
      for (Node* up = node->Parent(); up; up = up->Parent())
        if (up->Destroyed()) return true;
      return false;
    };
    std::vector<Node*> tops;
    for (Node* node : std::exchange(_dead, {}))
      if (!belowDead(node)) tops.push_back(node);
    for (Node* node : tops) {
      forget(forget, *node);
      std::erase_if(node->Parent()->_children, [node](auto& n) { return n.get() == node; });
    }
    MarkChanged();
  }
  std::erase(_ticking, nullptr);
}

const DrawList& Canvas::Drawn() {
  if (_changed) {
    _changed = false;
    ++_version;
    _drawn.Clear();
    _root.Draw(_drawn);
  }
  return _drawn;
}

}  // namespace varnholt
