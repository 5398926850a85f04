#pragma once
#include <memory>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "base/reactive/IDisposer.h"
#include "engine/math/Affine.h"
#include "engine/math/Rect.h"
#include "engine/scene/Component.h"

namespace varnholt {

class Canvas;
class Disposer;
class DrawList;
class Scene;

// A thing in the game's picture: a ship on the sea, a panel, a letter box. Nodes form a tree; what a node can
// do stands in its components. Each is a rectangle that hangs on its parent's: the anchor is a point of the
// parent (0..1), the pivot the own point that lies on it, the position the distance between the two. With two
// different anchors the node stretches with its parent and `Size` is what it is larger by.
class Node {
 public:
  explicit Node(std::string name);
  ~Node();
  Node(const Node&) = delete;

  const std::string& Name() const { return _name; }
  std::string Path() const;  // ShipPanelView/Frame/UpgradeButton

  // The tree. Children are drawn in their order, over their parent.
  Node* Parent() const { return _parent; }
  const std::vector<std::unique_ptr<Node>>& Children() const { return _children; }
  Node& AddChild(std::string name);
  Node& AddChild(std::unique_ptr<Node> child);
  void MoveTo(Node& parent);  // keeps the placement relative to the parent
  void SetIndex(std::size_t index);
  void Destroy();  // falls silent at once; memory goes at the end of the frame
  void DestroyChildren();
  bool Destroyed() const { return _destroyed; }
  // The first below this one with that name or path, whose steps may be left out; null when there is none.
  Node* Find(std::string_view path) const;

  bool Visible() const { return _visible; }
  void SetVisible(bool visible);
  bool VisibleInTree() const { return _visibleInTree; }

  // Placement
  Vec2 Position() const { return _position; }
  void SetPosition(Vec2 position);
  Vec2 Size() const { return _size; }
  void SetSize(Vec2 size);
  Vec2 Scale() const { return _scale; }
  void SetScale(Vec2 scale);
  float Rotation() const { return _rotation; }  // degrees, counter-clockwise
  void SetRotation(float degrees);
  Vec2 Pivot() const { return _pivot; }
  void SetPivot(Vec2 pivot);
  Vec2 AnchorMin() const { return _anchorMin; }
  Vec2 AnchorMax() const { return _anchorMax; }
  void SetAnchors(Vec2 min, Vec2 max);
  // Own coordinates have their origin at the pivot.
  Rect Area() const;
  const Affine& ToCanvas() const;
  Canvas* OnCanvas() const { return _canvas; }

  // 0..1, multiplied into everything below
  float Alpha() const { return _alpha; }
  void SetAlpha(float alpha);
  float AlphaInTree() const;

  // Components
  template <class T, class... A>
  T& Add(A&&... a) {
    auto made = std::make_unique<T>(std::forward<A>(a)...);
    T& component = *made;
    Adopt(std::move(made));
    return component;
  }
  template <class T>
  T* Get() const {
    for (auto& c : _components)
      if (auto* t = dynamic_cast<T*>(c.get())) return t;
    return nullptr;
  }

  // Ends with the node: the owner for subscriptions that only serve it.
  IDisposer& Life();
  // To be called by components whose picture changed: the canvas above draws anew.
  void MarkChanged();

  void Draw(DrawList& list);  // itself and all below, where visible

 private:
  friend class Scene;
  void Adopt(std::unique_ptr<Component> component);
  friend class Canvas;
  void Enter(Canvas* canvas);
  void UpdateVisibility();
  void MarkMoved();
  Vec2 ParentSize() const;

  std::string _name;
  Node* _parent = nullptr;
  Canvas* _canvas = nullptr;
  std::vector<std::unique_ptr<Node>> _children;
  std::vector<std::unique_ptr<Component>> _components;
  std::unique_ptr<Disposer> _life;
  bool _visible = true, _visibleInTree = false, _destroyed = false;
  Vec2 _position, _size, _scale{1, 1}, _pivot{0.5f, 0.5f}, _anchorMin{0.5f, 0.5f}, _anchorMax{0.5f, 0.5f};
  float _rotation = 0, _alpha = 1;
  mutable bool _moved = true;
  mutable Affine _toCanvas;
};

}  // namespace varnholt
