#pragma once
#include <algorithm>

#include "game/daily/missions/CurrentMissionPersistence.h"
#include "game/daily/missions/MissionBundleSavegame.h"

namespace varnholt {

// A bundle of missions, and where the player is in it.
class MissionBundlePersistence {
 public:
  MissionBundlePersistence(IDisposer& life, MissionBundleSavegame& savegame)
      : _id(savegame.Id),
        _currentMission(life, savegame.CurrentMissionSavegame),
        // No index lies before the first mission, whatever the savegame says.
        _currentMissionIndex(
            Remembered(life, savegame.CurrentMissionIndex = std::max(savegame.CurrentMissionIndex, 0))),
        _requirements(MissionPersistence::AllOf(life, savegame.MissionBundleUnlockRequirementSavegames)) {}

  std::int32_t Id() const { return _id; }
  const varnholt::CurrentMissionPersistence& CurrentMissionPersistence() const { return _currentMission; }
  MissionPersistence::Requirements& MissionRequirementPersistences() { return _requirements; }
  const IReadOnlyReactiveProperty<std::int32_t>& CurrentMissionIndex() const { return _currentMissionIndex; }

  void SetCurrentMission(std::optional<MissionSavegame> mission) { _currentMission.Set(std::move(mission)); }
  void SetMissionIndex(std::int32_t index) { _currentMissionIndex.Set(index); }
  void IncrementMissionIndex() { SetMissionIndex(_currentMissionIndex.Value() + 1); }

 private:
  const std::int32_t _id;
  varnholt::CurrentMissionPersistence _currentMission;
  ReactiveProperty<std::int32_t> _currentMissionIndex;
  MissionPersistence::Requirements _requirements;
};

}  // namespace varnholt
