#pragma once
#include "base/container/IInitializable.h"
#include "base/reactive/Scheduler.h"
#include "game/shell/ApplicationTimeSavegame.h"
#include "game/shell/savegame/ISavegameScheduler.h"

namespace varnholt {

// Knows when the savegame was last saved: what the ships earned since then is paid at the next start. Every
// save tells, or a crash would pay a second time for what has been played.
class ApplicationTimePersistence final : public IInitializable {
 public:
  ApplicationTimePersistence(IDisposer& life, ApplicationTimeSavegame& savegame,
                             ISavegameScheduler& savegameScheduler, Scheduler& scheduler)
      : _life(life), _savegame(savegame), _savegameScheduler(savegameScheduler), _scheduler(scheduler) {}

  void Initialize() override {
    _savegameScheduler.OnBeforeSaving().Subscribe(
        _life, [this] { _savegame.LastSavedTimeStamp.SetTime(_scheduler.UtcNow()); });
  }
  DateTime LastSavedTimeStamp() const { return _savegame.LastSavedTimeStamp.Time(); }

 private:
  IDisposer& _life;
  ApplicationTimeSavegame& _savegame;
  ISavegameScheduler& _savegameScheduler;
  Scheduler& _scheduler;
};

}  // namespace varnholt
