#pragma once
#include <chrono>
#include <functional>
#include <map>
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
  // Waits for what is being written, but not for a disk that hangs.
  void Flush() { _files.FlushWithin(std::chrono::seconds(2)); }

  // Until it is known whether the savegame can be played, nothing is written over what lies on the disk.
  void HoldWrites() { _holding = true; }
  void ReleaseWrites();
  // What LoadLocal gave can't be played. It is set aside, and the next one comes from the backup, or is new.
  // False when it was new already.
  bool RefuseLoaded();

 private:
  enum class Source { Main, Backup, New };
  void Write(const std::filesystem::path& file, const GameSavegame& savegame);
  GameSavegame Load(const std::filesystem::path& file) const;
  GameSavegame LoadFirstGood();
  bool IsFirstStart() const;  // on this device

  Scheduler& _scheduler;
  IPlayerPrefs& _prefs;
  IMVPLogger& _log;
  SavegameFiles _files;
  SavegameLoader _loader;
  Source _source = Source::Main;  // the first that may still be good
  bool _holding = false;
  std::map<std::filesystem::path, std::function<std::string()>> _held;
};

}  // namespace varnholt
