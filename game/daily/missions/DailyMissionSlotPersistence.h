#pragma once
#include "base/reactive/Scheduler.h"
#include "game/daily/missions/CurrentMissionPersistence.h"
#include "game/daily/missions/DailyMissionSlotSavegame.h"

namespace varnholt {

// One of the missions of the day, and which one comes next. Its dates are those of the player's calendar.
class DailyMissionSlotPersistence {
 public:
  DailyMissionSlotPersistence(IDisposer& life, DailyMissionSlotSavegame& savegame, const Scheduler& scheduler)
      : _savegame(savegame), _scheduler(scheduler), _currentMission(life, savegame.CurrentMissionSavegame) {}

  const varnholt::CurrentMissionPersistence& CurrentMissionPersistence() const { return _currentMission; }
  DateTime LastMissionReset() const { return _savegame.LastReset.Time(); }
  std::optional<std::int32_t> QueuedMissionId() const {
    return _savegame.QueuedMissionId ? std::optional(_savegame.QueuedMissionId) : std::nullopt;
  }

  void SetCurrentMission(MissionSavegame mission) {
    _savegame.LastReset.SetTime(_scheduler.UtcNow().LocalDate());
    _currentMission.Set(std::move(mission));
  }
  void SetNextMissionId(std::int32_t missionId) { _savegame.QueuedMissionId = missionId; }

 private:
  DailyMissionSlotSavegame& _savegame;
  const Scheduler& _scheduler;
  varnholt::CurrentMissionPersistence _currentMission;
};

}  // namespace varnholt
