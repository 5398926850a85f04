#pragma once

namespace varnholt {

class DrawList;
class Node;

// What a node can do: show a picture, answer a finger, lay out its children. It lives and dies with its node.
class Component {
 public:
  virtual ~Component() = default;
  Component() = default;
  Component(const Component&) = delete;
  Node& Owner() const { return *_owner; }

  virtual void OnAdded() {}    // its node is known from here on
  virtual void OnEnable() {}   // the node became visible, itself and all above it
  virtual void OnDisable() {}  // it is no longer visible, or is about to go
  virtual void Draw(DrawList&) {}
  virtual void DrawAfterChildren(DrawList&) {}

 protected:
  // Called from the constructor of a component that works on every frame: still ones cost nothing.
  void WantFrames() { _wantsFrames = true; }
  virtual void Update(float /*seconds*/) {}      // scaled game time
  virtual void LateUpdate(float /*seconds*/) {}  // after all updates, tweens and streams of the frame

 private:
  friend class Node;
  friend class Canvas;
  Node* _owner = nullptr;
  bool _wantsFrames = false;
};

}  // namespace varnholt
