#include "engine/scene/Node.h"

#include <algorithm>

#include "base/reactive/Disposer.h"
#include "engine/scene/Canvas.h"

namespace varnholt {

Node::Node(std::string name) : _name(std::move(name)) {}

Node::~Node() = default;

std::string Node::Path() const { return _parent && _parent->_parent ? _parent->Path() + "/" + _name : _name; }

Node& Node::AddChild(std::string name) { return AddChild(std::make_unique<Node>(std::move(name))); }

Node& Node::AddChild(std::unique_ptr<Node> child) {
  Node& added = *_children.emplace_back(std::move(child));
  added._parent = this;
  added.MarkMoved();
  added.Enter(_canvas);
  added.UpdateVisibility();
  MarkChanged();
  return added;
}

void Node::MoveTo(Node& parent) {
  if (_parent == &parent) return;
  auto& siblings = _parent->_children;
  const auto at = std::find_if(siblings.begin(), siblings.end(), [this](auto& n) { return n.get() == this; });
  std::unique_ptr<Node> self = std::move(*at);
  siblings.erase(at);
  _parent->MarkChanged();
  parent.AddChild(std::move(self));
}

void Node::SetIndex(std::size_t index) {
  auto& siblings = _parent->_children;
  const auto at = std::find_if(siblings.begin(), siblings.end(), [this](auto& n) { return n.get() == this; });
  const auto to = siblings.begin() + static_cast<std::ptrdiff_t>(std::min(index, siblings.size() - 1));
  if (at < to) {
    std::rotate(at, at + 1, to + 1);
  } else {
    std::rotate(to, at, at + 1);
  }
  MarkChanged();
}

void Node::Destroy() {
  if (_destroyed) return;
  _destroyed = true;
  UpdateVisibility();
  const auto silence = [](auto& self, Node& node) -> void {
    node._destroyed = true;
    if (node._life) node._life->Dispose();
    for (auto& child : node._children) self(self, *child);
  };
  silence(silence, *this);
  if (_canvas) {
    _canvas->Bury(*this);
  } else if (_parent) {
    std::erase_if(_parent->_children, [this](auto& n) { return n.get() == this; });
  }
}

void Node::DestroyChildren() {
  std::vector<Node*> children;
  for (auto& child : _children) children.push_back(child.get());
  for (Node* child : children) child->Destroy();
}

Node* Node::Find(std::string_view path) const {
  const std::size_t slash = path.find('/');
  const std::string_view first = path.substr(0, slash);
  for (auto& child : _children) {
    if (child->_destroyed) continue;
    if (child->_name == first) {
      if (slash == std::string_view::npos) return child.get();
      if (Node* found = child->Find(path.substr(slash + 1))) return found;
    }
    if (Node* found = child->Find(path)) return found;
  }
  return nullptr;
}

void Node::SetVisible(bool visible) {
  if (_visible == visible) return;
  _visible = visible;
  UpdateVisibility();
  MarkChanged();
}

void Node::UpdateVisibility() {
  const bool visible = _visible && !_destroyed && _canvas && (!_parent || _parent->_visibleInTree);
  if (visible == _visibleInTree) return;
  _visibleInTree = visible;
  // By index: a callback may add to either list.
  for (std::size_t i = 0; i < _components.size(); ++i)
    if (visible) {
      _components[i]->OnEnable();
    } else {
      _components[i]->OnDisable();
    }
  for (std::size_t i = 0; i < _children.size(); ++i) _children[i]->UpdateVisibility();
}

void Node::Enter(Canvas* canvas) {
  if (_canvas == canvas) return;
  if (_canvas) _canvas->Forget(*this);
  _canvas = canvas;
  if (canvas)
    for (auto& component : _components)
      if (component->_wantsFrames) canvas->Tick(*component);
  for (auto& child : _children) child->Enter(canvas);
}

// ---- placement

void Node::SetPosition(Vec2 position) {
  if (_position == position) return;
  _position = position;
  MarkMoved();
}
void Node::SetSize(Vec2 size) {
  if (_size == size) return;
  _size = size;
  MarkMoved();
}
void Node::SetScale(Vec2 scale) {
  if (_scale == scale) return;
  _scale = scale;
  MarkMoved();
}
void Node::SetRotation(float degrees) {
  if (_rotation == degrees) return;
  _rotation = degrees;
  MarkMoved();
}
void Node::SetPivot(Vec2 pivot) {
  _pivot = pivot;
  MarkMoved();
}
void Node::SetAnchors(Vec2 min, Vec2 max) {
  _anchorMin = min;
  _anchorMax = max;
  MarkMoved();
}

Vec2 Node::ParentSize() const { return _parent ? _parent->Area().size : Vec2{}; }

Rect Node::Area() const {
  const Vec2 size = _size + ParentSize() * (_anchorMax - _anchorMin);
  return {Vec2{} - size * _pivot, size};
}

const Affine& Node::ToCanvas() const {
  if (!_moved) return _toCanvas;
  _moved = false;
  const Affine own = Affine::Placed(_position, _rotation, _scale);
  if (!_parent) return _toCanvas = own;
  const Rect around = _parent->Area();
  // The pivot lies at its own fraction between the two anchors.
  const Vec2 anchor = _anchorMin + (_anchorMax - _anchorMin) * _pivot;
  const Vec2 hook = around.At(anchor);
  return _toCanvas = _parent->ToCanvas() * Affine{{1, 0}, {0, 1}, hook} * own;
}

void Node::MarkMoved() {
  MarkChanged();
  if (_moved) return;  // then all below is marked too
  _moved = true;
  for (auto& child : _children) child->MarkMoved();
}

void Node::SetAlpha(float alpha) {
  if (_alpha == alpha) return;
  _alpha = alpha;
  MarkChanged();
}
float Node::AlphaInTree() const { return _parent ? _alpha * _parent->AlphaInTree() : _alpha; }

// ---- the rest

void Node::Adopt(std::unique_ptr<Component> component) {
  Component& added = *_components.emplace_back(std::move(component));
  added._owner = this;
  added.OnAdded();
  if (_canvas && added._wantsFrames) _canvas->Tick(added);
  if (_visibleInTree) added.OnEnable();
  MarkChanged();
}

IDisposer& Node::Life() {
  if (!_life) _life = std::make_unique<Disposer>();
  if (_destroyed) _life->Dispose();
  return *_life;
}

void Node::MarkChanged() {
  if (_canvas) _canvas->MarkChanged();
}

void Node::Draw(DrawList& list) {
  if (!_visible || _destroyed || _alpha <= 0) return;
  for (auto& component : _components) component->Draw(list);
  for (auto& child : _children) child->Draw(list);
  for (auto& component : _components) component->DrawAfterChildren(list);
}

}  // namespace varnholt
