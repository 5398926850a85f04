#pragma once
#include "game/logbook/LogbookPanelView.h"
#include "game/panels/PanelController.h"

namespace varnholt {

// The logbook tells where the player is and what to do next.
class LogbookController final : public PanelController<LogbookPanelView> {
 public:
  LogbookController(IDisposer& life, const Lazy<LogbookPanelView>& view, const PanelFramework& framework)
      : PanelController(life, view, framework, PanelOpenStrategy::ReplaceTopMostPanel) {}

 private:
  void InitializeView() override {
    View().Done().OnClickAsObservable().Subscribe(_life, [this] { Close(); });
  }
};

}  // namespace varnholt
