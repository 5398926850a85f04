#pragma once
#include <list>

#include "game/daily/missions/DailyMissionSlotPersistence.h"
#include "game/daily/missions/MissionBundlePersistence.h"
#include "game/daily/missions/MissionFeatureSavegame.h"

namespace varnholt {

// All missions, as the savegame remembers them.
class MissionFeaturePersistence {
 public:
  MissionFeaturePersistence(IDisposer& life, MissionFeatureSavegame& savegame, const WallClock& clock)
      : _life(life),
        _savegame(savegame),
        _clock(clock),
        _lastReroll(clock.RememberedDay(life, savegame.LastDailyMissionReroll)) {
    for (auto& bundle : savegame.MissionBundleSavegames) _bundles.emplace_back(life, bundle);
    for (auto& slot : savegame.DailyMissionSlotSavegames) _slots.emplace_back(life, slot, clock);
  }

  std::list<MissionBundlePersistence>& MissionBundlePersistences() { return _bundles; }
  void AddMissionBundle(MissionBundleSavegame bundle) {
    _bundles.emplace_back(_life, _savegame.MissionBundleSavegames.emplace_back(std::move(bundle)));
  }

  std::list<DailyMissionSlotPersistence>& DailyMissionSlotPersistences() { return _slots; }
  void AddDailyMissionSlot() {
    _slots.emplace_back(_life, _savegame.DailyMissionSlotSavegames.emplace_back(), _clock);
  }
  // The player's date on which the missions of the day were last drawn.
  DateTime LastMissionReroll() const { return _lastReroll.Value(); }
  void SetLastMissionReroll(DateTime date) { _lastReroll.Set(date); }

 private:
  IDisposer& _life;
  MissionFeatureSavegame& _savegame;
  const WallClock& _clock;
  const ReactiveProperty<DateTime> _lastReroll;
  std::list<MissionBundlePersistence> _bundles;
  std::list<DailyMissionSlotPersistence> _slots;
};

}  // namespace varnholt
