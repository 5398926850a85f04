#pragma once
#include <cstdint>
#include <string>

#include "base/time/TimeSpan.h"

namespace varnholt {

// Durations with two digits for the minutes, as on a clock; the same in every language.
class DurationTexts {
 public:
  struct Duration {
    Duration(TimeSpan time) : Time(time) {}                             // NOLINT: either will do
    Duration(double seconds) : Time(TimeSpan::FromSeconds(seconds)) {}  // NOLINT
    TimeSpan Time;
  };

  static std::string Days(std::int32_t value);
  static std::string Hours(std::int32_t value);
  static std::string Minutes(std::int32_t value);
  static std::string SecondsFloat(float value);

  // These show no days: 25 hours read as one.
  static std::string DurationWithIcon(Duration time);  // hours, minutes and seconds
  static std::string DurationShort(Duration time);     // hours and minutes, with the icon
  static std::string DurationHours(Duration time);
  static std::string DurationSecondsWithIcon(double seconds);

  // From the largest unit that there is down to the seconds.
  static std::string DurationAdaptive(Duration time, bool useIcon);
  // At most so many units, without those of which there are none.
  static std::string DurationAdaptiveShort(Duration time, int amountOfFractions, bool useIcon = false);
  static std::string DurationAdaptiveShortWithIcon(Duration time, int amountOfFractions) {
    return DurationAdaptiveShort(time, amountOfFractions, true);
  }
};

}  // namespace varnholt
