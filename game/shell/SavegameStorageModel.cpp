#include "game/shell/SavegameStorageModel.h"

namespace varnholt {

bool SavegameStorageModel::ReplaceLocal(const std::string& savegameJson) {
  try {
    ReplaceLocal(_savegameFiles.LoadByText(savegameJson));
    return true;
  } catch (const LoadError& error) {
    _log.Error("{0} {1}", NameOf(error.Reason), error.Text());
    return false;
  }
}

void SavegameStorageModel::ReplaceLocal(const GameSavegame& savegame) {
  _saving.Replace(savegame);
  _sessions.ForgetSavegame();
  _scenes.ReloadSavegame();
}

}  // namespace varnholt
