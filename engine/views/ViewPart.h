#pragma once
#include <stdexcept>
#include <string>
#include <string_view>

#include "base/container/Type.h"
#include "engine/scene/Node.h"

namespace varnholt {

// What is shown by one node and those below it, such as a row that a panel has several of. It picks its parts
// by name, and has setters and streams only.
class ViewPart {
 public:
  explicit ViewPart(Node& root) : _root(root) {}

  Node& Root() const { return _root; }
  bool Visible() const { return _root.Visible(); }
  void SetVisible(bool visible) { _root.SetVisible(visible); }

 protected:
  Node& Part(std::string_view path) const {
    if (Node* node = _root.Find(path)) return *node;
    throw std::runtime_error(_root.Path() + " has no part \"" + std::string(path) + "\"");
  }
  template <class T>
  T& Part(std::string_view path) const {
    if (T* component = Part(path).Get<T>()) return *component;
    throw std::runtime_error(_root.Path() + ": the part \"" + std::string(path) + "\" should be a " +
                             typeOf<T>.Name());
  }

 private:
  Node& _root;
};

}  // namespace varnholt
