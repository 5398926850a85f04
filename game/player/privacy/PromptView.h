#pragma once
#include "game/screen/panels/PanelView.h"

namespace varnholt {

// A question that can be asked before there is an island, and over everything that is there.
class PromptView : public PanelView {
 public:
  PromptView(IDisposer& life, Stage& stage, const ViewLoader& loader, const std::string& layout)
      : PanelView(life, stage, loader, layout,
                  stage.AddCanvas(life, "Prompt", SortingLayer::Overlay, kOverTheLoadingScreen)) {}
  AroundPanel Around() const override { return {}; }

 private:
  static constexpr std::int32_t kOverTheLoadingScreen = 2100;
};

}  // namespace varnholt
