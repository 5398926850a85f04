#pragma once
#include "base/time/WallClock.h"
#include "game/daily/missions/CurrentMissionPersistence.h"
#include "game/daily/missions/DailyMissionSlotSavegame.h"

namespace varnholt {

// One of the missions of the day, and which one comes next. Its dates are those of the player's calendar.
class DailyMissionSlotPersistence {
 public:
  DailyMissionSlotPersistence(IDisposer& life, DailyMissionSlotSavegame& savegame, const WallClock& clock)
      : _savegame(savegame),
        _clock(clock),
        _lastReset(clock.RememberedDay(life, savegame.LastReset)),
        _currentMission(life, savegame.CurrentMissionSavegame) {}

  const varnholt::CurrentMissionPersistence& CurrentMissionPersistence() const { return _currentMission; }
  DateTime LastMissionReset() const { return _lastReset.Value(); }
  std::optional<std::int32_t> QueuedMissionId() const {
    return _savegame.QueuedMissionId ? std::optional(_savegame.QueuedMissionId) : std::nullopt;
  }

  void SetCurrentMission(MissionSavegame mission) {
    _lastReset.Set(_clock.Today());
    _currentMission.Set(std::move(mission));
  }
  void SetNextMissionId(std::int32_t missionId) { _savegame.QueuedMissionId = missionId; }

 private:
  DailyMissionSlotSavegame& _savegame;
  const WallClock& _clock;
  const ReactiveProperty<DateTime> _lastReset;
  varnholt::CurrentMissionPersistence _currentMission;
};

}  // namespace varnholt
