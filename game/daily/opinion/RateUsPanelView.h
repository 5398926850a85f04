#pragma once
#include <string>

#include "engine/text/Text.h"
#include "game/screen/panels/PanelView.h"

namespace varnholt {

// A question to the player that wants a yes or a no.
class OpinionPanelView : public PanelView {
 public:
  using PanelView::PanelView;
  AroundPanel Around() const override { return {.Hud = HudState()}; }  // with any bottom bar
  bool HoldsQueueBack() const override { return true; }
  const IReadOnlyButton& YesButton() const { return Part<ReactiveButton>("YesButton"); }
  const IReadOnlyButton& NoButton() const { return Part<ReactiveButton>("NoButton"); }
};

// Asked once, and paid for, whatever the answer is.
class RateUsPanelView final : public OpinionPanelView {
 public:
  RateUsPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : OpinionPanelView(life, stage, loader, "RateUsPanelView") {}
  void SetAmount(const std::string& text) { Part<Text>("Amount").SetText(text); }
};

// Who doesn't like the game may say why.
class GiveFeedbackPanelView final : public OpinionPanelView {
 public:
  GiveFeedbackPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : OpinionPanelView(life, stage, loader, "GiveFeedbackPanelView") {}
};

}  // namespace varnholt
