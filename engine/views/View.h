#pragma once
#include <stdexcept>
#include <string>
#include <string_view>

#include "base/container/Type.h"
#include "engine/scene/Node.h"
#include "engine/views/Farewell.h"
#include "engine/views/ViewLoader.h"

namespace varnholt {

// A screen or a part of one: picks its parts out of its layout by name, and has setters and streams only.
// What it shows goes with it.
class View {
 public:
  View(const ViewLoader& loader, const std::string& layout, Node& parent)
      : _root(loader.Load(layout, parent)), _farewell(Farewell::Of(_root)) {}
  virtual ~View() { _farewell->Dispose(); }
  View(const View&) = delete;

  Node& Root() const { return _root; }
  bool Visible() const { return _root.Visible(); }
  void SetVisible(bool visible) { _root.SetVisible(visible); }

 protected:
  Node& Part(std::string_view path) const {
    if (Node* node = _root.Find(path)) return *node;
    throw std::runtime_error("views/" + _root.Name() + ".xml has no part \"" + std::string(path) + "\"");
  }
  template <class T>
  T& Part(std::string_view path) const {
    if (T* component = Part(path).Get<T>()) return *component;
    throw std::runtime_error("views/" + _root.Name() + ".xml: the part \"" + std::string(path) +
                             "\" should be a " + typeOf<T>.Name());
  }

 private:
  Node& _root;
  Ref<Farewell> _farewell;
};

}  // namespace varnholt
