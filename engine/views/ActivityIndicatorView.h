#pragma once
#include "engine/scene/Stage.h"
#include "engine/views/View.h"

namespace varnholt {

// A turning sign over everything else.
class ActivityIndicatorView final : public View {
 public:
  ActivityIndicatorView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : View(loader, "ActivityIndicatorView",
             stage.AddCanvas(life, "ActivityIndicator", SortingLayer::Overlay, 1000).Root()) {}
};

}  // namespace varnholt
