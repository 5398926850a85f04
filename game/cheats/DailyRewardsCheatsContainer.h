#pragma once
#include "game/cheats/AbstractCheatContainer.h"
#include "game/daily/calendar/DailyRewardsPersistence.h"

namespace varnholt {

class DailyRewardsCheatsContainer final : public AbstractCheatContainer {
 public:
  DailyRewardsCheatsContainer(IDisposer& life, CheatConsole& console, DailyRewardsPersistence& calendarDays)
      : AbstractCheatContainer(life, console) {
    Category("Daily Rewards");
    Number(
        "CurrentDay", [&calendarDays] { return calendarDays.CurrentDay().Value(); },
        [&calendarDays](std::int32_t day) { calendarDays.SetDay(day); });
    Key("ResetTimestamp", [&calendarDays] { calendarDays.SetLastCollectedTimeStampMin(); });
  }
};

}  // namespace varnholt
