#pragma once
#include <string>

#include "engine/text/Text.h"
#include "game/idle/GoldHeap.h"
#include "game/screen/panels/PanelView.h"

namespace varnholt {

// What was earned while the player was away, before and after it was multiplied.
class IdleCashGainedPopupView final : public PanelView {
 public:
  IdleCashGainedPopupView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "IdleCashGainedPopupView"), Gold(Root(), loader.Tools().tweening) {}
  AroundPanel Around() const override { return {HudState(), kNoBottomHud}; }
  bool HoldsQueueBack() const override { return true; }
  void SetDescription(const std::string& text) { Part<Text>("Description").SetText(text); }
  void SetCashBefore(const std::string& cash) { Part<Text>("CashBefore").SetText(cash); }
  Node& ConsecutiveAds() const { return Part("ConsecutiveAdView"); }
  const IReadOnlyButton& Collect() const { return Part<ReactiveButton>("CollectButton"); }

  GoldHeap Gold;
};

}  // namespace varnholt
