#pragma once
#include "game/shell/SceneManagementService.h"
#include "packages/cloudsave/ICloudSaveSaver.h"
#include "packages/vessik/CloudSaveVersionStorage.h"

namespace varnholt {

// Knows from which version in the cloud the island that is being played goes on.
class IslandOrigin {
 public:
  IslandOrigin(IDisposer& life, const SceneManagementService& scenes,
               const ISavegameLifecycleProvider& savegames, CloudSaveVersionStorage& versions,
               ICloudSaveSaver& saver) {
    savegames.OnLocalSavegameCreated().Subscribe(life, [this] { _taken.reset(); });
    scenes.CanBePlayed().IfTrue().Subscribe(life, [this, &versions, &saver] {
      if (const auto taken = std::exchange(_taken, {})) versions.Store(*taken);
      saver.Unverify();
    });
  }

  // The cloud's island takes the place of the one here. That counts once it is being played: a game that is
  // killed before, or can't play it, goes on with the old one, which must not pass for the cloud's.
  void Take(const CloudVersion& version) { _taken = version; }

 private:
  std::optional<CloudVersion> _taken;
};

}  // namespace varnholt
