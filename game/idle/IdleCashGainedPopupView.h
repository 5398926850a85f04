#pragma once
#include <string>

#include "engine/text/Text.h"
#include "game/screen/panels/PanelView.h"

namespace varnholt {

// What was earned while the player was away, before and after it was multiplied.
class IdleCashGainedPopupView final : public PanelView {
 public:
  IdleCashGainedPopupView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "IdleCashGainedPopupView") {}
  AroundPanel Around() const override { return {HudState(), kNoBottomHud}; }
  bool HoldsQueueBack() const override { return true; }
  void SetDescription(const std::string& text) { Part<Text>("Description").SetText(text); }
  void SetCash(const std::string& before, const std::string& after) {
    Part<Text>("CashBefore").SetText(before);
    Part<Text>("CashAfter").SetText("<size=110>" + after + "</size>");
  }
  Node& ConsecutiveAds() const { return Part("ConsecutiveAdView"); }
  const IReadOnlyButton& Collect() const { return Part<ReactiveButton>("CollectButton"); }
};

}  // namespace varnholt
