/*
 * Shows or hides the theatre and its video sign, and offers its button.
 */
#pragma once
#include "engine/ui/ReactiveButton.h"
#include "game/island/IslandView.h"

namespace varnholt {

// The puppet theatre that plays for energy.
class EnergyAdIslandView final : public ViewPart {
 public:
  explicit EnergyAdIslandView(const IslandView& island) : ViewPart(island.Root()) {}

  const Node& Theatre() const { return Part("EnergyAd"); }
  void Show(bool show) { Part("EnergyAd").SetVisible(show); }
  void SetForVideo(bool forVideo) { Part("EnergyAd/Video").SetVisible(forVideo); }
  // The theatre itself is the button, so hiding it takes the button away too.
  const IReadOnlyButton& AdButton() const { return Part<ReactiveButton>("EnergyAd"); }
};

}  // namespace varnholt
