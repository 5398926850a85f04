#pragma once
#include "game/screen/panels/PanelView.h"

namespace varnholt {

class PersonalizedAdsPanelView final : public PanelView {
 public:
  PersonalizedAdsPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "PersonalizedAdsPanelView") {}
  AroundPanel Around() const override { return {}; }
  const IReadOnlyButton& AcceptButton() const { return Part<ReactiveButton>("AcceptButton"); }
};

}  // namespace varnholt
