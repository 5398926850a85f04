#pragma once
#include <string>

#include "base/reactive/Merge.h"
#include "engine/text/Text.h"
#include "engine/ui/ScrollView.h"
#include "game/screen/panels/PanelView.h"

namespace varnholt {

// The captains' tavern from inside: the way to new captains, and all there are.
class CaptainsPanelView final : public PanelView {
 public:
  CaptainsPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "CaptainsPanelView") {}
  AroundPanel Around() const override {
    return {HudState{.CaptainCash = HudStateItem::HudOverlay}, BottomHudState()};
  }

  Observable<Unit> OpenDraw() const {  // the whole picture, or the button on it
    return Merge(Part<ReactiveButton>("CaptainsDraw").OnClickAsObservable(),
                 Part<ReactiveButton>("CaptainsDraw/OpenButton").OnClickAsObservable());
  }
  void SetCaptainsCounter(const std::string& text) { Part<Text>("CaptainsCounter").SetText(text); }
  Node& Hired() const { return Part("Hired"); }
  Node& NotHired() const { return Part("NotHired"); }
  void SetAllHired(bool all) { Part("NotHiredHeader").SetVisible(!all); }
  void ScrollToTop() { Part<ScrollView>("CaptainsScroll").ScrollToTop(); }
};

}  // namespace varnholt
