#pragma once
#include "engine/scene/Particles.h"
#include "engine/ui/ReactiveButton.h"
#include "game/island/IslandView.h"
#include "game/ships/ShipPicture.h"
#include "game/texts/ZQVColors.h"

namespace varnholt {

// The shipyard on the island: a building site until somebody has it built.
class ShipyardBuildingView {
 public:
  explicit ShipyardBuildingView(const IslandView& island)
      : _building(*island.Root().Find("Shipyard")),
        _signs(*island.Root().Find("ShipyardSigns")),
        _ship(*_building.Find("BuildingShip")) {}

  IButton& OpenButton() const { return *_building.Get<ReactiveButton>(); }
  const IReadOnlyButton& BuildButton() const { return *_signs.Find("BuildButton")->Get<ReactiveButton>(); }
  void ShowBuildButton(bool show) { _signs.Find("BuildButton")->SetVisible(show); }

  void SetLocked(bool locked) {
    _signs.Find("Locked")->SetVisible(locked);
    _building.Find("ConstructionSprite")->SetAlpha(locked ? ZQVColors::LockedBuildingAlpha : 1);
  }
  void SetBuilt(bool built) {
    _building.Find("BuiltSprite")->SetVisible(built);
    _building.Find("ConstructionSprite")->SetVisible(!built);
    OpenButton().SetInteractable(built);
  }
  // The ship that is ready to be built; null: the next one is still in the making.
  void SetShip(const ShipSprites* ship) {
    _building.Find("ShowShipConstruction")->SetVisible(!ship);
    _building.Find("BuildingShip")->SetVisible(ship);
    if (!ship) return;
    _ship.Show(*ship);
    _ship.Turn(FacingDirection::DownRight);
    _ship.SetGlow(Color::Rgb(0xFFF3A0));
  }
  void PlayBuildEffect() {
    for (const char* part : {"BuildConfettiGold", "BuildConfettiBlue", "BuildDust"})
      _signs.Find(part)->Get<Particles>()->Burst();
  }

  Node& Building() const { return _building; }  // to look at
  Node& TutorialArrowPlace() const { return *_signs.Find("TutorialArrow"); }
  Node& BuildTutorialArrowPlace() const { return *_signs.Find("BuildTutorialArrow"); }

 private:
  Node &_building, &_signs;
  ShipPicture _ship;
};

}  // namespace varnholt
