/*
 * Declares the initialiser that ties the island's mists to the number of docks. Its collaborators
 * are kept as references, so they must outlive it.
 */
#pragma once
#include "base/container/IInitializable.h"
#include "base/reactive/Scheduler.h"
#include "engine/tween/Tweens.h"
#include "game/fleet/docks/DocksModelPool.h"
#include "game/island/IslandView.h"
#include "game/island/camera/GameCameraModel.h"

namespace varnholt {

// Islands lie between clouds until the player can build a dock there. Then the sky clears.
class IslandMist final : public IInitializable {
 public:
  IslandMist(IDisposer& life, const IslandView& island, const DocksModelPool& docks,
             const PanelManagementService& panels, GameCameraModel& camera, Scheduler& time, Tweens& tweening)
      : _life(life),
        _island(island),
        _docks(docks),
        _panels(panels),
        _camera(camera),
        _time(time),
        _tweening(tweening) {}
  void Initialize() override;

 private:
  // Runs at most once for each mist, since the waits before it take only the first signal.
  void Lift(Node& mist, const Node& firstDock);

  // Passed to the subscriptions, the delay and the tween, so they share one lifetime.
  IDisposer& _life;
  const IslandView& _island;
  const DocksModelPool& _docks;
  const PanelManagementService& _panels;
  GameCameraModel& _camera;
  Scheduler& _time;
  Tweens& _tweening;
};

}  // namespace varnholt
