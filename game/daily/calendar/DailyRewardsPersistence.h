#pragma once
#include <algorithm>

#include "base/reactive/ReactiveExtensions.h"
#include "base/time/WallClock.h"
#include "game/daily/calendar/DailyRewardsSavegame.h"

namespace varnholt {

// Which day of the calendar comes next, and when the last gift was taken, by the player's clock.
class DailyRewardsPersistence {
 public:
  DailyRewardsPersistence(IDisposer& life, DailyRewardsSavegame& savegame, const WallClock& clock)
      : _clock(clock),
        _currentDay(Remembered(life, savegame.CurrentDay = std::max(savegame.CurrentDay, 1))),
        _lastCollected(clock.RememberedDay(life, savegame.LastCollectedTimeStamp)) {}

  const IReadOnlyReactiveProperty<std::int32_t>& CurrentDay() const { return _currentDay; }  // from 1
  const IReadOnlyReactiveProperty<DateTime>& LastCollectedTimestamp() const { return _lastCollected; }
  bool IsCollectedToday() const { return _lastCollected.Value().Date() >= _clock.Today(); }
  void SetRewardCollected() {
    _lastCollected.Set(_clock.LocalNow());
    _currentDay.Set(_currentDay.Value() + 1);
  }
  void Reset() { _currentDay.Set(1); }

  void SetDay(std::int32_t day) {  // for testers: its gift waits
    SetLastCollectedTimeStampMin();
    _currentDay.Set(day);
  }
  void SetLastCollectedTimeStampMin() { _lastCollected.Set({}); }

 private:
  const WallClock& _clock;
  ReactiveProperty<std::int32_t> _currentDay;
  ReactiveProperty<DateTime> _lastCollected;
};

}  // namespace varnholt
