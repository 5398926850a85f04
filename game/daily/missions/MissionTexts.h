#pragma once
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// What missions ask for, and when there are new ones.
class MissionTexts final : public LocalizationKeys {
 public:
  using LocalizationKeys::LocalizationKeys;

  Text DailyMissionX(std::int32_t x) const { return Say("DailyMissionX", x); }
  Text DailyMissionsResetIn(std::int64_t seconds) const {
    return Say("DailyMissionsResetIn", Time(seconds, 2));
  }

  // What there is to do. The value stands out, and never parts from its icon.
  Text MissionToDo(const char* term, const Text& value) const {
    return Say(term, NonBreaking(Colorize(value, ZQVColors::Orange)));
  }
  Text MissionOnOneLine(const char* term, const Text& value) const {
    return NonBreaking(Say(term, Colorize(value, ZQVColors::Orange)));
  }
};

}  // namespace varnholt
