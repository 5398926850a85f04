#pragma once
#include <string>

#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"
#include "game/island/IslandView.h"
#include "game/screen/texts/ZQVColors.h"

namespace varnholt {

// The treasure chamber on the island: a find on the beach until somebody has it built.
class BoostCardsBuildingView final : public ViewPart {
 public:
  explicit BoostCardsBuildingView(const IslandView& island) : ViewPart(island.Root()) {}

  Node& Building() const { return Part("BoostCardsBuilding"); }  // for the camera
  IButton& OpenBoostCardsBuildingButton() const { return Part<ReactiveButton>("BoostCardsBuilding"); }
  IButton& BuildButton() const { return Part<ReactiveButton>("TreasurySigns/BuildButton"); }
  void ShowBuildButton(bool show) { Part("TreasurySigns/BuildButton").SetVisible(show); }
  void SetCostText(const std::string& text) { Part<Text>("TreasurySigns/CostText").SetText(text); }
  void SetBuilt(bool built) {
    Part("BoostCardsBuilding/Built").SetVisible(built);
    Part("BoostCardsBuilding/PreBuilt").SetVisible(!built);
  }
  void SetUnlocked(bool unlocked) {
    OpenBoostCardsBuildingButton().SetInteractable(unlocked);
    Part("TreasurySigns/Locked").SetVisible(!unlocked);
    Part("BoostCardsBuilding/PreBuilt").SetAlpha(unlocked ? 1 : ZQVColors::LockedBuildingAlpha);
  }
};

}  // namespace varnholt
