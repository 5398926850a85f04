#pragma once
#include "engine/scene/Stage.h"
#include "engine/views/View.h"

namespace varnholt {

// One dark picture as large as the screen.
class ScreenTransitionView final : public View {
 public:
  ScreenTransitionView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : View(loader, "ScreenTransitionView",
             stage.AddCanvas(life, "ScreenTransition", SortingLayer::Overlay, 1500).Root()) {}
  Node& FadingImage() { return Part("FadingImage"); }
};

}  // namespace varnholt
