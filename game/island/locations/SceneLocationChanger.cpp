/*
 * Changes the place in two steps: SwitchTo checks the target and remembers the view of the island,
 * then Arrive, run by the screen transition, rearranges panels, HUD, island and camera.
 */
#include "game/island/locations/SceneLocationChanger.h"

#include <stdexcept>

namespace varnholt {

using enum SceneLocation;

void SceneLocationChanger::SwitchTo(SceneLocation location) {
  switch (location) {
    case OpenPreBattle:
    case BattleGrounds:
      // During a battle the camera shows other waters, so the remembered view must stay as it is.
      if (_current.Value() != BattleGrounds)
        _onIsland = CameraPosition{_camera.Position(), _camera.InterfaceScale()};
      break;
    case MainIsland:
    case PreBattle:
      break;
    default:
      throw std::out_of_range("location");
  }
  const SceneLocation place = location == OpenPreBattle ? PreBattle : location;
  _transition.FadeOutFadeIn(_life, [this, place] { Arrive(place); });
}

void SceneLocationChanger::Arrive(SceneLocation location) {
  const bool inBattles = location == BattleGrounds;
  _panels.CloseAllPanels();
  _hud.SetInBattles(inBattles);
  _island.SetVisible(!inBattles);
  _camera.SetStaticMode(inBattles);
  // Set before the position, which is clamped to these bounds.
  _camera.SetBounds(inBattles ? _location.Bounds() : _island.GetBounds());
  if (inBattles)
    _camera.SetPositionAndZoom(_location.CameraCenter(), _camera.ZoomFor(_location.Zoom()));
  else if (_onIsland)
    _camera.SetPositionAndZoom(_onIsland->Position, _camera.ZoomFor(_onIsland->Zoom));
  // Comes last, so that listeners find everything else in place.
  _current.SetForced(location);  // after each fight the map opens anew
}

}  // namespace varnholt
