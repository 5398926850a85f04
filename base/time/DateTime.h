#pragma once
#include <string>
#include <string_view>

#include "base/time/TimeSpan.h"

namespace varnholt {

// A moment, in ticks of 100 nanoseconds since the start of year 1. Always UTC; the local calendar date is
// asked for by name, since days of play follow the player's own midnight.
struct DateTime {
  std::int64_t Ticks = 0;

  static DateTime Now();  // the device's clock; the game asks its Scheduler instead
  // 2026-03-01T09:00:00Z, with up to seven decimals; throws std::invalid_argument on anything else.
  static DateTime Parse(std::string_view text);
  std::string ToIso() const;  // decimals only where there are any

  // Midnight of the day it is at the player's place, as a plain date without a zone.
  DateTime LocalDate() const;
  DateTime ToLocal() const;
  // The moment at which that local time is on the player's clock.
  static DateTime FromLocal(DateTime local);
  DateTime Date() const { return {Ticks - Ticks % TimeSpan::FromDays(1).Ticks}; }

  constexpr auto operator<=>(const DateTime&) const = default;
  constexpr DateTime operator+(TimeSpan span) const { return {(TimeSpan{Ticks} + span).Ticks}; }
  constexpr DateTime operator-(TimeSpan span) const { return {(TimeSpan{Ticks} - span).Ticks}; }
  constexpr TimeSpan operator-(DateTime o) const { return TimeSpan{Ticks} - TimeSpan{o.Ticks}; }
};

}  // namespace varnholt
