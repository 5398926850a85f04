/*
 * Sets the texts, bars and buttons of the boost's panel by the names of their parts, and decides
 * nothing itself. The controller works out the shares and texts and passes them in.
 */
#pragma once
#include "engine/text/Text.h"
#include "engine/ui/ProgressBar.h"
#include "game/screen/panels/PanelView.h"
#include "game/videos/ads/VideoButton.h"

namespace varnholt {

// How long the fleet still earns double, and what one more video would add.
class AdBoostPanelView final : public PanelView {
 public:
  AdBoostPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "AdBoostPanelView") {}
  AroundPanel Around() const override { return {kNoHud, BottomHudState{BottomHudContext::AdBoost}}; }

  void SetDescription(const std::string& text) { Part<Text>("Description").SetText(text); }
  // The button and the Full sign take turns, so one of them is visible after each call.
  void SetIsFull(bool full) {  // then there is no video
    Part("WatchButton").SetVisible(!full);
    Part("Full").SetVisible(full);
  }
  void SetRemainingTime(const std::string& text) { Part<Text>("RemainingTime").SetText(text); }
  void SetProgress(float share) { Part<ProgressBar>("Remaining").SetValue(share); }
  // Expects the remaining time plus the gain, not the gain alone, as a share of the whole.
  void SetPotential(float share) { Part<ProgressBar>("Potential").SetValue(share); }
  // Quarters count from 1, matching the parts Mark1 to Mark4.
  void SetMark(int quarter, const std::string& text) {
    Part<Text>("Mark" + std::to_string(quarter)).SetText(text);
  }
  // Wraps the node anew on each call, but it is the same node that SetIsFull hides.
  VideoButton WatchButton() const { return VideoButton(Part("WatchButton")); }
  Node& ConsecutiveAds() const { return Part("ConsecutiveAdView"); }
};

}  // namespace varnholt
