#pragma once
#include <compare>
#include <concepts>
#include <cstdint>
#include <limits>

namespace varnholt {

// A length of time in ticks of 100 nanoseconds. Sums that a damaged savegame drives out of bounds stay at the
// end of all time.
struct TimeSpan {
  static constexpr std::int64_t kPerMillisecond = 10'000, kPerSecond = 10'000'000;
  std::int64_t Ticks = 0;

  static constexpr TimeSpan FromMilliseconds(std::int64_t ms) { return TimeSpan{kPerMillisecond} * ms; }
  static constexpr TimeSpan FromSeconds(std::integral auto seconds) {
    return TimeSpan{kPerSecond} * static_cast<std::int64_t>(seconds);
  }
  static TimeSpan FromSeconds(double seconds);     // to the nearest tick
  static TimeSpan ToMilliseconds(double seconds);  // to the nearest millisecond
  static constexpr TimeSpan FromDays(std::int64_t days) { return FromSeconds(86'400) * days; }
  constexpr double TotalSeconds() const { return static_cast<double>(Ticks) / kPerSecond; }

  constexpr auto operator<=>(const TimeSpan&) const = default;
  constexpr TimeSpan operator+(TimeSpan o) const {
    std::int64_t sum = 0;
    return __builtin_add_overflow(Ticks, o.Ticks, &sum) ? End(Ticks > 0) : TimeSpan{sum};
  }
  constexpr TimeSpan operator-(TimeSpan o) const {
    std::int64_t rest = 0;
    return __builtin_sub_overflow(Ticks, o.Ticks, &rest) ? End(o.Ticks < 0) : TimeSpan{rest};
  }
  constexpr TimeSpan operator*(std::int64_t times) const {
    std::int64_t product = 0;
    return __builtin_mul_overflow(Ticks, times, &product) ? End((Ticks > 0) == (times > 0))
                                                          : TimeSpan{product};
  }

 private:
  static constexpr TimeSpan End(bool future) {
    using Limits = std::numeric_limits<std::int64_t>;
    return {future ? Limits::max() : Limits::min()};
  }
};

}  // namespace varnholt
