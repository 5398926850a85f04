#pragma once
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// What stands on the pages of the calendar.
class CalendarTexts final : public LocalizationKeys {
 public:
  using LocalizationKeys::LocalizationKeys;
  Text Day(std::int32_t day) const { return Say("DailyRewardsDay", day); }
  static Text TimeLeft(std::int64_t seconds) { return LongTime(seconds); }
};

}  // namespace varnholt
