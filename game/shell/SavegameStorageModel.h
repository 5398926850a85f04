#pragma once
#include <string>

#include "game/shell/SceneManagementService.h"
#include "game/shell/savegame/SavegameScheduler.h"
#include "packages/savegameframework/ISavegameStorageModifer.h"

namespace varnholt {

// Puts another savegame in the place of the running one; the game then begins anew with it.
class SavegameStorageModel final : public ISavegameStorageModifer {
 public:
  using Interfaces = Serves<SavegameStorageModel, ISavegameStorageModifer>;
  SavegameStorageModel(SavegameStore& savegameFiles, SavegameScheduler& saving, SessionService& sessions,
                       SceneManagementService& scenes, IMVPLogger& log)
      : _savegameFiles(savegameFiles), _saving(saving), _sessions(sessions), _scenes(scenes), _log(log) {}

  bool ReplaceLocal(const std::string& savegameJson) override;
  void ReplaceLocal(const GameSavegame& savegame);
  void ResetLocal() { ReplaceLocal(_savegameFiles.CreateNew()); }

 private:
  SavegameStore& _savegameFiles;
  SavegameScheduler& _saving;
  SessionService& _sessions;
  SceneManagementService& _scenes;
  IMVPLogger& _log;
};

}  // namespace varnholt
