#pragma once
#include <compare>
#include <concepts>
#include <cstdint>

namespace varnholt {

// A length of time in ticks of 100 nanoseconds.
struct TimeSpan {
  static constexpr std::int64_t kPerMillisecond = 10'000, kPerSecond = 10'000'000;
  std::int64_t Ticks = 0;

  static constexpr TimeSpan FromMilliseconds(std::int64_t ms) { return {ms * kPerMillisecond}; }
  static constexpr TimeSpan FromSeconds(std::integral auto seconds) {
    return {static_cast<std::int64_t>(seconds) * kPerSecond};
  }
  static TimeSpan FromSeconds(double seconds);  // to the nearest tick
  static constexpr TimeSpan FromDays(std::int64_t days) { return FromSeconds(days * 86'400); }
  constexpr double TotalSeconds() const { return static_cast<double>(Ticks) / kPerSecond; }

  constexpr auto operator<=>(const TimeSpan&) const = default;
  constexpr TimeSpan operator+(TimeSpan o) const { return {Ticks + o.Ticks}; }
  constexpr TimeSpan operator-(TimeSpan o) const { return {Ticks - o.Ticks}; }
};

}  // namespace varnholt
