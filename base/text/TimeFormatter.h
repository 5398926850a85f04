#pragma once
#include <concepts>
#include <string>
#include <vector>

#include "base/time/TimeSpan.h"

namespace varnholt {

// Durations as the player reads them: 1d 4h, 3m 20s.
class TimeFormatter {
 public:
  enum class TimeSuffix : std::int32_t { d = 0, h = 1, m = 2, s = 3 };  // coarsest first
  using enum TimeSuffix;

  // At most `timeSuffixCount` units between the coarsest and the finest allowed; those of which there are
  // none are left out. With `roundLowestSuffix` the last one counts what has begun, without a carry: 59m 30s
  // is 60m.
  static std::string ConvertTimeToString(TimeSpan timeSpan, TimeSuffix maxSuffix, TimeSuffix minSuffix,
                                         int timeSuffixCount, bool roundLowestSuffix);
  static std::string ConvertTimeToString(std::integral auto seconds, TimeSuffix maxSuffix,
                                         TimeSuffix minSuffix, int timeSuffixCount, bool roundLowestSuffix) {
    return ConvertTimeToString(TimeSpan::FromSeconds(seconds), maxSuffix, minSuffix, timeSuffixCount,
                               roundLowestSuffix);
  }
  static std::string ConvertTimeToString(std::floating_point auto seconds, int timeSuffixCount,
                                         TimeSuffix maxSuffix, TimeSuffix minSuffix) {
    return ConvertTimeToString(TimeSpan::ToMilliseconds(seconds), maxSuffix, minSuffix, timeSuffixCount,
                               false);
  }

  static std::string ConvertTimeToShortString(std::int64_t seconds, bool roundLowestSuffix) {
    return ConvertTimeToString(seconds, d, s, 1, roundLowestSuffix);
  }
  static std::string ConvertTimeToLongString(std::int64_t seconds) {
    return ConvertTimeToString(seconds, d, s, 3, false);
  }
  static std::string ConvertTimeToStringInHoursOrLess(std::integral auto seconds) {
    return ConvertTimeToString(seconds, TimeSuffix::h, TimeSuffix::s, 2, false);
  }
  static std::string ConvertTimeToStringInHoursOrLess(std::floating_point auto seconds) {
    return ConvertTimeToString(seconds, 2, TimeSuffix::h, TimeSuffix::s);
  }

  static std::vector<TimeSuffix> GetNeededSuffixesOrdered(TimeSpan timeSpan, int maxSuffixCount,
                                                          TimeSuffix maxSuffix, TimeSuffix minSuffix);
  // Whether anything finer is left.
  static bool IsRoundingTime(TimeSpan timeSpan, TimeSuffix roundingSuffix);
  static const char* GetLocalizedSuffix(TimeSuffix suffix);
};

}  // namespace varnholt
