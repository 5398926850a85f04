#pragma once
#include <string>

#include "base/container/ClassInfo.h"
#include "engine/views/IViewFactory.h"
#include "engine/views/Inhabited.h"

namespace varnholt {

template <class T>
class ViewFactory final : public IViewFactory<T> {
 public:
  using Interfaces = Serves<IViewFactory<T>>;
  // Views without a parent of their own stand on `ground`.
  ViewFactory(Node& ground, const std::string& layout, const ViewLoader& loader)
      : _ground(ground), _layout(layout), _loader(loader) {}

  T& Instantiate(IDisposer& owner) override { return Instantiate(owner, _ground); }
  T& Instantiate(IDisposer& owner, bool visible) override { return Instantiate(owner, _ground, visible); }
  T& Instantiate(IDisposer& owner, Node& parent) override {
    T& view = Inhabited::Make<T>(_loader, _layout, parent);
    owner.Add(*Farewell::Of(view.Root()));
    return view;
  }
  T& Instantiate(IDisposer& owner, Node& parent, bool visible) override {
    T& view = Instantiate(owner, parent);
    view.SetVisible(visible);
    return view;
  }

 private:
  Node& _ground;
  const std::string _layout;
  const ViewLoader& _loader;
};

}  // namespace varnholt
