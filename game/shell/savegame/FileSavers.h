#pragma once
#include "base/container/ClassInfo.h"
#include "game/shell/savegame/SavegameStore.h"
#include "packages/savegameframework/ISavegameSaver.h"

namespace varnholt {

// The savegame itself, and its backup: a fault in the newer one costs a few seconds of play.
class LocalSaver final : public ISavegameSaver {
 public:
  using Interfaces = Serves<ISavegameSaver>;
  explicit LocalSaver(SavegameStore& savegameFiles) : _savegameFiles(savegameFiles) {}
  std::int64_t DueTime() const override { return 5'000; }
  std::int64_t Interval() const override { return 10'000; }
  void Save(const SavegameSnapshot& savegame) override { _savegameFiles.Save(savegame); }

 private:
  SavegameStore& _savegameFiles;
};

class BackupSaver final : public ISavegameSaver {
 public:
  using Interfaces = Serves<ISavegameSaver>;
  explicit BackupSaver(SavegameStore& savegameFiles) : _savegameFiles(savegameFiles) {}
  std::int64_t DueTime() const override { return 15'000; }
  std::int64_t Interval() const override { return 15'000; }
  void Save(const SavegameSnapshot& savegame) override { _savegameFiles.SaveBackup(savegame); }

 private:
  SavegameStore& _savegameFiles;
};

}  // namespace varnholt
