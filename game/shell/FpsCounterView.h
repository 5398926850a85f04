#pragma once
#include <string>

#include "engine/scene/Stage.h"
#include "engine/text/Text.h"
#include "engine/views/View.h"

namespace varnholt {

// A number in the corner, over everything else.
class FpsCounterView final : public View {
 public:
  FpsCounterView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : View(loader, "FpsCounterView",
             stage.AddCanvas(life, "FpsCounter", SortingLayer::Overlay, 3000).Root()),
        _label(Part<Text>("Label")) {}
  void SetFps(int fps) { _label.SetText(std::to_string(fps)); }

 private:
  Text& _label;
};

}  // namespace varnholt
