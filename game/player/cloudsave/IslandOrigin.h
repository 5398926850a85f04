#pragma once
#include "game/shell/SceneManagementService.h"
#include "game/shell/savegame/SavegameStore.h"
#include "packages/cloudsave/ICloudSaveSaver.h"
#include "packages/vessik/CloudSaveVersionStorage.h"

namespace varnholt {

// Knows from which version in the cloud the island that is being played goes on.
class IslandOrigin {
 public:
  IslandOrigin(IDisposer& life, const SceneManagementService& scenes, const SavegameStore& savegameFiles,
               CloudSaveVersionStorage& versions, ICloudSaveSaver& saver);

  // The cloud's island takes the place of the one here. That counts once it is being played: a game that is
  // killed before, or can't play it, goes on with the old one, which must not pass for the cloud's.
  void Take(const CloudVersion& version, const std::string& metaData) { _taken = {version, metaData}; }

 private:
  struct Taken {
    CloudVersion Version;
    std::string MetaData;
  };
  std::optional<Taken> _taken;
};

}  // namespace varnholt
