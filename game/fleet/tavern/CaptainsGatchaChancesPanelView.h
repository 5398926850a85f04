#pragma once
#include "game/screen/panels/PanelView.h"

namespace varnholt {

// How likely each captain is in a draw.
class CaptainsGatchaChancesPanelView final : public PanelView {
 public:
  CaptainsGatchaChancesPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "CaptainsGatchaChancesPanelView") {}
  AroundPanel Around() const override { return {}; }
  Node& Content() const { return Part("Content"); }
};

}  // namespace varnholt
