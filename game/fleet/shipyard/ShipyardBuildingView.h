#pragma once
#include "engine/scene/Particles.h"
#include "engine/ui/ReactiveButton.h"
#include "game/fleet/ships/ShipPicture.h"
#include "game/island/IslandView.h"
#include "game/screen/texts/ZQVColors.h"

namespace varnholt {

// The shipyard on the island, a building site until somebody has it built, and the signs over it.
class ShipyardBuildingView final : public ViewPart {
 public:
  explicit ShipyardBuildingView(const IslandView& island)
      : ViewPart(island.Root()), _ship(Part("Shipyard/BuildingShip")) {}

  IButton& OpenButton() const { return Part<ReactiveButton>("Shipyard"); }
  const IReadOnlyButton& BuildButton() const { return Part<ReactiveButton>("ShipyardSigns/BuildButton"); }
  void ShowBuildButton(bool show) { Part("ShipyardSigns/BuildButton").SetVisible(show); }

  void SetLocked(bool locked) {
    Part("ShipyardSigns/Locked").SetVisible(locked);
    Part("Shipyard/ConstructionSprite").SetAlpha(locked ? ZQVColors::LockedBuildingAlpha : 1);
  }
  void SetBuilt(bool built) {
    Part("Shipyard/BuiltSprite").SetVisible(built);
    Part("Shipyard/ConstructionSprite").SetVisible(!built);
    OpenButton().SetInteractable(built);
  }
  // The ship that is ready to be built; null: the next one is still in the making.
  void SetShip(const ShipSprites* ship) {
    Part("Shipyard/ShowShipConstruction").SetVisible(!ship);
    Part("Shipyard/BuildingShip").SetVisible(ship);
    if (!ship) return;
    _ship.Show(*ship);
    _ship.Turn(FacingDirection::DownRight);
    _ship.SetGlow(Color::Rgb(0xFFF3A0));
  }
  void PlayBuildEffect() {
    for (const char* part : {"BuildConfettiGold", "BuildConfettiBlue", "BuildDust"})
      Part<Particles>(part).Burst();
  }

  Node& Building() const { return Part("Shipyard"); }  // to look at
  Node& TutorialArrowPlace() const { return Part("ShipyardSigns/TutorialArrow"); }
  Node& BuildTutorialArrowPlace() const { return Part("ShipyardSigns/BuildTutorialArrow"); }

 private:
  ShipPicture _ship;
};

}  // namespace varnholt
