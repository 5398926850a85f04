/*
 * Registers the camera model together with a controller that hands it the island's bounds when the
 * game is initialized.
 */
#include "game/island/camera/CameraInstaller.h"

#include "base/container/Context.h"
#include "game/island/IslandView.h"
#include "game/island/camera/GameCameraModel.h"

namespace varnholt {
namespace {

class GameCameraBoundsController final : public IInitializable {
 public:
  GameCameraBoundsController(const IslandView& island, GameCameraModel& camera)
      : _island(island), _camera(camera) {}
  // The model caps its zoom by the size of the bounds, so it can't show the island properly until
  // it has them.
  void Initialize() override { _camera.SetBounds(_island.GetBounds()); }

 private:
  const IslandView& _island;
  GameCameraModel& _camera;
};

}  // namespace

void InstallCamera(Context& game) {
  game.Single<GameCameraBoundsController>();
  game.Single<GameCameraModel>();
}

}  // namespace varnholt
