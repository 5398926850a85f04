#pragma once
#include "engine/scene/Particles.h"
#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"
#include "game/island/IslandView.h"
#include "game/screen/texts/ZQVColors.h"

namespace varnholt {

// The beacon between the islands, and the signs over it.
class BattleBuildingView final : public ViewPart {
 public:
  explicit BattleBuildingView(const IslandView& island) : ViewPart(island.Root()) {}

  IButton& EnterBattleButton() const { return Part<ReactiveButton>("BattleBuilding"); }
  const IReadOnlyButton& BuildButton() const { return Part<ReactiveButton>("BattleSigns/BuildButton"); }
  Node& TutorialArrowTransform() const { return Part("BattleSigns/TutorialArrow"); }
  void SetEnergyText(const std::string& text) { Part<Text>("BattleSigns/EnergyText").SetText(text); }
  void SetUnlocked(bool unlocked) {
    EnterBattleButton().SetInteractable(unlocked);
    Part("BattleSigns/Locked").SetVisible(!unlocked);
    Part("BattleSigns/Energy").SetVisible(unlocked);
    Part("BattleBuilding/PreBuilt").SetAlpha(unlocked ? 1 : ZQVColors::LockedBuildingAlpha);
  }
  void SetBuilt(bool built) {
    Part("BattleBuilding/Built").SetVisible(built);
    Part("BattleBuilding/PreBuilt").SetVisible(!built);
  }
  void SetShowBuildButton(bool show) { Part("BattleSigns/BuildButton").SetVisible(show); }
};

}  // namespace varnholt
