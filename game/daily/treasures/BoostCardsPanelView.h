#pragma once
#include <string>

#include "engine/text/Text.h"
#include "engine/ui/ProgressBar.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Tooltip.h"
#include "game/screen/panels/PanelView.h"

namespace varnholt {

// The treasure chamber from inside.
class BoostCardsPanelView final : public PanelView {
 public:
  BoostCardsPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "BoostCardsPanelView"),
        _tooltip(Part("Tooltip"), Part<ReactiveButton>("InfoButton"), loader.Tools(), 0.15f) {}
  AroundPanel Around() const override { return {HudState(), BottomHudState()}; }

  Node& BoostCardsContent() const { return Part<ScrollView>("Cards").Content(); }
  void SetBoostCardCounter(float share, const std::string& text) {
    Part<ProgressBar>("Counter").SetValue(share);
    Part<Text>("CounterText").SetText(text);
  }

 private:
  Tooltip _tooltip;
};

}  // namespace varnholt
