#include "game/cloudsave/IslandOrigin.h"

#include "packages/cloudsave/SavegameMetaDataDto.h"

namespace varnholt {
namespace {

// What was uploaded last may be some seconds ahead of the files. Where it is further, the disk has refused
// them: the cloud then has what was earned since, and must not lose it to the older state.
bool IsBehind(DateTime state, const std::optional<SavegameMetaDataDto>& uploaded) {
  constexpr std::int64_t kBetweenSaves = 60;
  return uploaded && state + TimeSpan::FromSeconds(kBetweenSaves) < uploaded->UpdatedAt;
}

}  // namespace

IslandOrigin::IslandOrigin(IDisposer& life, const SceneManagementService& scenes,
                           const SavegameStore& savegames, CloudSaveVersionStorage& versions,
                           ICloudSaveSaver& saver) {
  savegames.OnLocalSavegameLoaded().Subscribe(life, [&versions](DateTime state) {
    if (IsBehind(state, SavegameMetaDataDto::Read(versions.MetaData()))) versions.Reset();
  });
  savegames.OnLocalSavegameCreated().Subscribe(life, [this] { _taken.reset(); });
  scenes.CanBePlayed().IfTrue().Subscribe(life, [this, &versions, &saver] {
    if (const auto taken = std::exchange(_taken, {})) versions.Store(taken->Version, taken->MetaData);
    saver.Unverify();
  });
}

}  // namespace varnholt
