#pragma once
#include "engine/views/View.h"

namespace varnholt {

// A hand that shows where to tap or drag.
class TutorialFingerView final : public View {
 public:
  TutorialFingerView(const ViewLoader& loader, Node& parent) : View(loader, "TutorialFingerView", parent) {}
};

}  // namespace varnholt
