/*
 * Finds its parts by name under the given root, and keeps no state of its own, so the controller
 * can hold a copy.
 */
#pragma once
#include "base/reactive/SerialDisposable.h"
#include "engine/text/Text.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/ProgressBar.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/ViewPart.h"

namespace varnholt {

// A bar that fills with today's videos, with a gift at each step. Several panels have one.
class ConsecutiveAdView final : public ViewPart {
 public:
  using ViewPart::ViewPart;

  const IReadOnlyButton& ClaimButton() const { return Part<ReactiveButton>("ClaimButton"); }
  // Button and count take turns: one is visible, the other hidden.
  void SetClaimable(bool claimable) {
    Part("ClaimButton").SetVisible(claimable);
    Part("ProgressText").SetVisible(!claimable);
  }
  void SetDescription(const std::string& text) { Part<Text>("DescriptionText").SetText(text); }
  void SetStep(std::size_t index, float share, std::int32_t videos, const std::string& gift);
  void SetStepDone(std::size_t index, bool done) { Part(Step(index) + "/Done").SetVisible(done); }
  // The caller keeps the running movement, and must pass the same one each time so that a new
  // filling replaces the old.
  void SetAdProgress(const std::string& text, float share, Tweens& tweens, SerialDisposable& running);

 private:
  // Names in the scene begin at 1: index 0 is "Step1".
  static std::string Step(std::size_t index) { return "Step" + std::to_string(index + 1); }
};

}  // namespace varnholt
