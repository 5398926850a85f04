#include "game/player/cloudsave/IslandOrigin.h"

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
  savegames.OnLocalSavegameLoaded().Subscribe(life, [this, &versions, &saver](DateTime state) {
    if (_taken && state != SavegameMetaDataDto::Read(_taken->MetaData)->UpdatedAt)
      _taken.reset();  // a full disk has refused it, and the old one is played on
    if (IsBehind(state, SavegameMetaDataDto::Read(versions.SentMetaData()))) versions.Reset();
    saver.Unverify();
  });
  savegames.OnLocalSavegameCreated().Subscribe(life, [this] { _taken.reset(); });
  scenes.CanBePlayed().IfTrue().Subscribe(life, [this, &versions, &saver] {
    if (!_taken) return;
    versions.Send("");
    versions.Store(_taken->Version, _taken->MetaData);
    _taken.reset();
    saver.Unverify();
  });
}

}  // namespace varnholt
