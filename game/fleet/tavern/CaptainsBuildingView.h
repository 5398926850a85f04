#pragma once
#include "engine/ui/ReactiveButton.h"
#include "game/island/IslandView.h"
#include "game/screen/texts/ZQVColors.h"

namespace varnholt {

// The captains' tavern on the island.
class CaptainsBuildingView final : public ViewPart {
 public:
  explicit CaptainsBuildingView(const IslandView& island) : ViewPart(island.Root()) {}

  Node& Building() const { return Part("TavernBuilding"); }  // to look at
  IButton& OpenCaptainsBuildingButton() const { return Part<ReactiveButton>("TavernBuilding"); }
  const IReadOnlyButton& BuildButton() const { return Part<ReactiveButton>("TavernSigns/BuildButton"); }
  void ShowBuildButton(bool show) { Part("TavernSigns/BuildButton").SetVisible(show); }
  Node& BuildTutorialArrowPlace() const { return Part("TavernSigns/BuildTutorialArrow"); }
  void SetBuilt(bool built) {
    Part("TavernBuilding/BuiltSprite").SetVisible(built);
    Part("TavernBuilding/ConstructionSprite").SetVisible(!built);
  }
  void SetUnlocked(bool unlocked) {
    OpenCaptainsBuildingButton().SetInteractable(unlocked);
    Part("TavernSigns/Locked").SetVisible(!unlocked);
    Part("TavernBuilding/ConstructionSprite").SetAlpha(unlocked ? 1 : ZQVColors::LockedBuildingAlpha);
  }
};

}  // namespace varnholt
