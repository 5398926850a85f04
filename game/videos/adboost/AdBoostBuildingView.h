/*
 * Shows the boost's building and the signs around it by switching named parts under the island's
 * root. The building has independent pairs of states, awake or asleep and built or not yet built,
 * and each setter changes its own parts, so they can be called in any order.
 */
#pragma once
#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"
#include "game/island/IslandView.h"
#include "game/screen/texts/ZQVColors.h"

namespace varnholt {

// The storm in a bottle. It wakes as long as a boost lasts.
class AdBoostBuildingView final : public ViewPart {
 public:
  explicit AdBoostBuildingView(const IslandView& island) : ViewPart(island.Root()) {}

  IButton& AddBoostButton() const { return Part<ReactiveButton>("AdBoostBuilding"); }
  const IReadOnlyButton& BuildButton() const { return Part<ReactiveButton>("AdBoostSigns/BuildButton"); }
  void ShowBuildButton(bool show) { Part("AdBoostSigns/BuildButton").SetVisible(show); }
  void SetActive(bool active) {
    Part("AdBoostBuilding/Awake").SetVisible(active);
    Part("AdBoostBuilding/Asleep").SetVisible(!active);
  }
  // An empty text hides the whole sign, not just the letters.
  void SetBuildingDisplayText(const std::string& text) {
    Part("AdBoostSigns/Time").SetVisible(!text.empty());
    Part<Text>("AdBoostSigns/Time/Text").SetText(text);
  }
  void SetBuilt(bool built) {
    Part("AdBoostBuilding/Built").SetVisible(built);
    Part("AdBoostBuilding/PreBuilt").SetVisible(!built);
  }
  // Locking leaves the button in place but not interactable, so taps on it can still be answered.
  // Only the PreBuilt picture fades, and SetBuilt decides whether that one is seen.
  void SetUnlocked(bool unlocked) {
    AddBoostButton().SetInteractable(unlocked);
    Part("AdBoostSigns/Locked").SetVisible(!unlocked);
    Part("AdBoostBuilding/PreBuilt").SetAlpha(unlocked ? 1 : ZQVColors::LockedBuildingAlpha);
  }
};

}  // namespace varnholt
