#pragma once
#include <memory>
#include <string>

#include "engine/views/View.h"

namespace varnholt {

// A node with a view of its own: the view lives as long as what it shows.
class Inhabited final : public Component {
 public:
  // A view class either knows its layout or is made with one: (loader, parent) or (loader, layout, parent).
  template <class T>
  static T& Make(const ViewLoader& loader, const std::string& layout, Node& parent) {
    std::unique_ptr<T> view;
    if constexpr (std::is_constructible_v<T, const ViewLoader&, const std::string&, Node&>) {
      view = std::make_unique<T>(loader, layout, parent);
    } else {
      view = std::make_unique<T>(loader, parent);
    }
    T& made = *view;
    made.Root().template Add<Inhabited>(std::move(view));
    return made;
  }
  explicit Inhabited(std::unique_ptr<View> view) : _view(std::move(view)) {}

 private:
  std::unique_ptr<View> _view;
};

}  // namespace varnholt
