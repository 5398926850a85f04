#pragma once
#include <string>

#include "engine/views/Farewell.h"
#include "engine/views/ViewLoader.h"
#include "engine/views/ViewPart.h"

namespace varnholt {

// A screen, or a part of one, with a layout of its own. What it shows goes with it.
class View : public ViewPart {
 public:
  View(const ViewLoader& loader, const std::string& layout, Node& parent)
      : ViewPart(loader.Load(layout, parent)), _farewell(Farewell::Of(Root())) {}
  virtual ~View() { _farewell->Dispose(); }
  View(const View&) = delete;

 private:
  Ref<Farewell> _farewell;
};

}  // namespace varnholt
