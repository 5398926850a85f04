#pragma once
#include <string>

#include "base/logging/IMVPLogger.h"
#include "base/reactive/Scheduler.h"
#include "engine/storage/IPlayerPrefs.h"
#include "game/savegame/GameSavegame.h"
#include "packages/savegameframework/SavegameFiles.h"
#include "packages/savegameframework/SavegameLoader.h"

namespace varnholt {

// Finds the player's island again, whatever happened to the last run.
class SavegameStore {
 public:
  SavegameStore(const std::filesystem::path& folder, Scheduler& scheduler, IPlayerPrefs& prefs,
                IMVPLogger& log);

  // The savegame; where it can't be read its backup; a new one only when neither can. What was refused is set
  // aside.
  GameSavegame LoadLocal();
  GameSavegame LoadByText(const std::string& text) const;  // throws a LoadError
  GameSavegame CreateNew() const;

  void Save(const GameSavegame& savegame);
  void SaveBackup(const GameSavegame& savegame);
  void Flush() { _files.Flush(); }

 private:
  GameSavegame Load(const std::filesystem::path& file) const;

  Scheduler& _scheduler;
  IPlayerPrefs& _prefs;
  IMVPLogger& _log;
  SavegameFiles _files;
  SavegameLoader _loader;
};

}  // namespace varnholt
