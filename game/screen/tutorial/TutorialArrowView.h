#pragma once
#include "engine/views/IViewPool.h"
#include "engine/views/View.h"

namespace varnholt {

// Bobs over what the player should tap.
class TutorialArrowView final : public View, public IPooledView {
 public:
  TutorialArrowView(const ViewLoader& loader, Node& parent) : View(loader, "TutorialArrowView", parent) {}
  void ResetView() override { Root().SetPosition({}); }
};

}  // namespace varnholt
