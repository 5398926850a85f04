#pragma once
#include "game/cheats/AbstractCheatContainer.h"
#include "game/daily/calendar/DailyRewardsPersistence.h"

namespace varnholt {

class DailyRewardsCheatsContainer final : public AbstractCheatContainer {
 public:
  DailyRewardsCheatsContainer(IDisposer& life, CheatConsole& console, DailyRewardsPersistence& calendar)
      : AbstractCheatContainer(life, console) {
    Category("Daily Rewards");
    Number(
        "CurrentDay", [&calendar] { return calendar.CurrentDay().Value(); },
        [&calendar](std::int32_t day) { calendar.SetDay(day); });
    Key("ResetTimestamp", [&calendar] { calendar.SetLastCollectedTimeStampMin(); });
  }
};

}  // namespace varnholt
