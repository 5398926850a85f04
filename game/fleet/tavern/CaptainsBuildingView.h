#pragma once
#include "engine/ui/ReactiveButton.h"
#include "game/island/IslandView.h"
#include "game/screen/texts/ZQVColors.h"

namespace varnholt {

// The captains' tavern on the island.
class CaptainsBuildingView final : public ViewPart {
 public:
  explicit CaptainsBuildingView(const IslandView& island) : ViewPart(*island.Root().Find("TavernBuilding")) {}

  IButton& OpenCaptainsBuildingButton() const { return *Root().Get<ReactiveButton>(); }
  const IReadOnlyButton& BuildButton() const { return Part<ReactiveButton>("BuildButton"); }
  void ShowBuildButton(bool show) { Part("BuildButton").SetVisible(show); }
  Node& BuildTutorialArrowPlace() const { return Part("BuildButton/BuildTutorialArrow"); }
  void SetBuilt(bool built) {
    Part("BuiltSprite").SetVisible(built);
    Part("ConstructionSprite").SetVisible(!built);
  }
  void SetUnlocked(bool unlocked) {
    OpenCaptainsBuildingButton().SetInteractable(unlocked);
    Part("Locked").SetVisible(!unlocked);
    Part("ConstructionSprite").SetAlpha(unlocked ? 1 : ZQVColors::LockedBuildingAlpha);
  }
};

}  // namespace varnholt
