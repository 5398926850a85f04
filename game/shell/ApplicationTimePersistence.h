#pragma once
#include "base/container/IInitializable.h"
#include "base/time/WallClock.h"
#include "game/shell/ApplicationTimeSavegame.h"
#include "game/shell/savegame/ISavegameScheduler.h"

namespace varnholt {

// Knows when the savegame was last saved: what the ships earned since then is paid at the next start. Every
// save notes the time: after a crash, what was earned while playing would be paid a second time otherwise.
class ApplicationTimePersistence final : public IInitializable {
 public:
  ApplicationTimePersistence(IDisposer& life, ApplicationTimeSavegame& savegame, ISavegameScheduler& saving,
                             const WallClock& clock)
      : _life(life), _savegame(savegame), _saving(saving), _clock(clock) {
    clock.KeepPast(life, [this](const ClockChange& change) {
      _savegame.LastSavedTimeStamp = std::min(LastSavedTimeStamp(), change.Now);
    });
  }

  void Initialize() override {
    _saving.OnBeforeSaving().Subscribe(_life, [this] { _savegame = {_clock.UtcNow(), _clock.DeviceSays()}; });
    // A changed clock makes all features correct the times that they remember. That is saved at once, so that
    // no crash brings the wrong ones back.
    _clock.Changed().Subscribe(_life,
                               [this] { _clock.Timers().NextFrame(_life, [this] { _saving.SaveAll(); }); });
  }
  DateTime LastSavedTimeStamp() const { return _savegame.LastSavedTimeStamp.Time(); }

 private:
  IDisposer& _life;
  ApplicationTimeSavegame& _savegame;
  ISavegameScheduler& _saving;
  const WallClock& _clock;
};

}  // namespace varnholt
