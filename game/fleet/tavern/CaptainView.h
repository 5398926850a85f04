#pragma once
#include "engine/views/View.h"
#include "game/fleet/tavern/CaptainPortraitView.h"

namespace varnholt {

// A captain in the tavern's list.
class CaptainView final : public View {
 public:
  CaptainView(const ViewLoader& loader, Node& parent)
      : View(loader, "CaptainView", parent), Captain(Part("Captain"), loader.Tools()) {}

  CaptainPortraitView Captain;
};

}  // namespace varnholt
