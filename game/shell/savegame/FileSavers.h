#pragma once
#include "base/container/ClassInfo.h"
#include "game/shell/savegame/SavegameStore.h"
#include "packages/savegameframework/ISavegameSaver.h"

namespace varnholt {

// The savegame itself, and its backup: a fault in the newer one costs a few seconds of play.
class LocalSaver final : public ISavegameSaver {
 public:
  using Interfaces = Serves<ISavegameSaver>;
  explicit LocalSaver(SavegameStore& store) : _store(store) {}
  std::int64_t DueTime() const override { return 5'000; }
  std::int64_t Interval() const override { return 10'000; }
  void Save(const SavegameSnapshot& savegame) override { _store.Save(savegame); }

 private:
  SavegameStore& _store;
};

class BackupSaver final : public ISavegameSaver {
 public:
  using Interfaces = Serves<ISavegameSaver>;
  explicit BackupSaver(SavegameStore& store) : _store(store) {}
  std::int64_t DueTime() const override { return 15'000; }
  std::int64_t Interval() const override { return 15'000; }
  void Save(const SavegameSnapshot& savegame) override { _store.SaveBackup(savegame); }

 private:
  SavegameStore& _store;
};

}  // namespace varnholt
