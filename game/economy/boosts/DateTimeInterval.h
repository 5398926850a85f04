#pragma once
#include <algorithm>
#include <limits>
#include <stdexcept>

#include "base/time/DateTime.h"

namespace varnholt {

// From one moment to another that is not earlier.
class DateTimeInterval {
 public:
  static constexpr DateTime kNever{std::numeric_limits<std::int64_t>::max()};

  constexpr DateTimeInterval() = default;
  constexpr DateTimeInterval(DateTime from, DateTime to) : FromTimestamp(from), ToTimestamp(to) {
    if (from > to) throw std::invalid_argument("fromTimestamp has to be smaller than toTimestamp");
  }
  // So many seconds from then on, at most a hundred years: a broken savegame may say more than a clock can.
  static DateTimeInterval Of(DateTime from, std::int64_t seconds) {
    constexpr std::int64_t kLongest = TimeSpan::FromDays(36'500).Ticks / TimeSpan::kPerSecond;
    return {from, from + TimeSpan::FromSeconds(std::clamp<std::int64_t>(seconds, 0, kLongest))};
  }

  constexpr TimeSpan Length() const { return ToTimestamp - FromTimestamp; }
  // Those that only touch don't overlap, and neither end is inside.
  constexpr bool Overlaps(const DateTimeInterval& other) const {
    return other.ToTimestamp > FromTimestamp && ToTimestamp > other.FromTimestamp;
  }
  constexpr bool Contains(DateTime time) const { return FromTimestamp < time && time < ToTimestamp; }

  constexpr auto operator<=>(const DateTimeInterval&) const = default;

  DateTime FromTimestamp, ToTimestamp;
};

}  // namespace varnholt
