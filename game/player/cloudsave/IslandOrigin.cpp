#include "game/player/cloudsave/IslandOrigin.h"

#include "packages/cloudsave/SavegameMetaDataDto.h"

namespace varnholt {
namespace {

// Nothing is uploaded before it lies in the savegame's file. Where that is damaged, its backup has an older
// state: the cloud must not lose to it what was earned since.
bool IsBehind(const MetaDataSavegame& state, const std::string& metaData) {
  const auto uploaded = SavegameMetaDataDto::Read(metaData);
  if (!uploaded) return false;
  // The time played decides, as the clock may have been set back since.
  const auto here = state.Contents.OverallPlayTimeTicks, there = uploaded->Contents.OverallPlayTimeTicks;
  return here && there && here != there ? here < there : state.UpdatedAtUtc < uploaded->UpdatedAt;
}

}  // namespace

IslandOrigin::IslandOrigin(IDisposer& life, const SceneManagementService& scenes,
                           const SavegameStore& savegameFiles, CloudSaveVersionStorage& versions,
                           ICloudSaveSaver& saver) {
  savegameFiles.OnLocalSavegameLoaded().Subscribe(
      life, [this, &versions, &saver](const MetaDataSavegame& state) {
        if (_taken && state.UpdatedAtUtc != SavegameMetaDataDto::Read(_taken->MetaData)->UpdatedAt)
          _taken.reset();  // a full disk has refused it, and the old one is played on
        if (IsBehind(state, versions.MetaData()))
          versions.Reset();
        else if (IsBehind(state, versions.SentMetaData()))  // which may never have arrived
          versions.ForgetSent();
        saver.Unverify();
      });
  savegameFiles.OnLocalSavegameCreated().Subscribe(life, [this] { _taken.reset(); });
  scenes.CanBePlayed().IfTrue().Subscribe(life, [this, &versions, &saver] {
    if (!_taken) return;
    versions.Send("");
    versions.Store(_taken->Version, _taken->MetaData);
    _taken.reset();
    saver.Unverify();
  });
}

}  // namespace varnholt
