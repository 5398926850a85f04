#pragma once
#include "game/panels/PanelView.h"

namespace varnholt {

// A page of the harbour master's logbook.
class LogbookPanelView final : public PanelView {
 public:
  LogbookPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "LogbookPanelView"), _done(Part<ReactiveButton>("DoneButton")) {}
  const IReadOnlyButton& Done() const { return _done; }

 private:
  ReactiveButton& _done;
};

}  // namespace varnholt
