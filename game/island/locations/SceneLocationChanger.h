#pragma once
#include <optional>

#include "base/container/Serves.h"
#include "base/reactive/Timing.h"
#include "game/battle/IBattleLocation.h"
#include "game/hud/IHudModel.h"
#include "game/island/IslandView.h"
#include "game/island/camera/GameCameraModel.h"
#include "game/island/locations/ISceneLocationChanger.h"
#include "game/shell/ScreenTransitionService.h"

namespace varnholt {

// The island and the waters where battles are fought are seen by one camera. Who comes back finds the island
// as it was left.
class SceneLocationChanger final : public ISceneLocationChanger {
 public:
  using Interfaces = Serves<ISceneLocationChanger>;
  SceneLocationChanger(IDisposer& life, ScreenTransitionService& transition, PanelManagementService& panels,
                       IHudModel& hud, GameCameraModel& camera, IslandView& island,
                       const IBattleLocation& location, Scheduler& time)
      : _life(life),
        _transition(transition),
        _panels(panels),
        _hud(hud),
        _camera(camera),
        _island(island),
        _location(location) {
    // The map is a panel: whoever opens another in its place, and closes that, sees the island.
    ThrottleFrame(time, panels.AnyPanelsOpen()).Subscribe(life, [this](bool any) {
      if (!any && _current.Value() == SceneLocation::PreBattle) _current.Set(SceneLocation::MainIsland);
    });
  }

  void SwitchTo(SceneLocation location) override;
  const IReadOnlyReactiveProperty<SceneLocation>& Current() const override { return _current; }

 private:
  void Arrive(SceneLocation location);

  IDisposer& _life;
  ScreenTransitionService& _transition;
  PanelManagementService& _panels;
  IHudModel& _hud;
  GameCameraModel& _camera;
  IslandView& _island;
  const IBattleLocation& _location;
  ReactiveProperty<SceneLocation> _current;
  std::optional<CameraPosition> _onIsland;  // how the player looked at it last
};

}  // namespace varnholt
